namespace Game;

/// <summary>When few of its HP are left, it runs to the back of the row, once, and the others have to stand before it.</summary>
public sealed class CentipedeWithAWomansFaceAbility : EnemyAbilityBase
{
    private const float Fear = 0.3f;
    private const int MakeWay = 1;
    private const float RunTime = 0.5f, SkillTime = 1;

    private bool hasRetreated;

    private bool IsAfraid => !hasRetreated && !_selfEnemy.IsDead && _selfEnemy.CurrentHp <= Fear * _selfEnemy.MaxHp;
    private bool IsRetreatPlanned => _selfEnemy.SetPatternList is [{ patternName: EnemyPattern.Ability }];

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Retreat;
        _selfEnemy.OnHpDamagedHandler += _ => ChangeItsMind();
    }

    public override bool SetPatternAbility()
    {
        if (!IsAfraid) return false;
        PlanDeed();
        return true;
    }

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.Retreat, "Retreat");

    /// <summary>Who is about to act does not think again.</summary>
    private void ChangeItsMind()
    {
        if (!IsAfraid || IsRetreatPlanned || _battleSystem.IsPlayerDone) return;
        _selfEnemy.PatternClear();
        SetPatternAbility();
    }

    private void Retreat()
    {
        hasRetreated = true;
        ShowSkill(MakeWay, SkillTime);
        AudioController.PlaySound(new("feet"));
        PlayEffect(Flares.Footfall, _selfEnemy.Object, 1);

        // Whoever stands where somebody goes takes a step forward, up to the first gap.
        Enemy? runner = _selfEnemy;
        for (var place = _battleSystem.EnemyParent.Count - 1; runner.Exists; place--)
        {
            var next = _battleSystem.EnemyAt(place) is { IsDead: false } other && other != _selfEnemy ? other : null;
            _battleSystem.MoveEnemy(runner, place, time: RunTime);
            runner = next;
        }
        _battleSystem.isEnemyChangedPos = true;
    }
}
