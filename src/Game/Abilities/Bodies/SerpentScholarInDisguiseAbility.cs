namespace Game;

/// <summary>
/// The substitute keeps the others in order. When half of its HP are gone it has had enough, slips out of its robe, and from then on only strikes.
/// </summary>
public sealed class SerpentScholarInDisguiseAbility : EnemyAbilityBase
{
    /// <summary>The plans that make everybody stronger, and heal them.</summary>
    private const int Order = 0, Recess = 1;
    private const int Power = 1;
    private const float Breath = 1, SkillTime = 0.5f, EffectTime = 1.6f;

    private static readonly Transformation outOfTheRobe = new() { First = 1, Second = 2, Alternates = true, Result = 3, AttackLook = 1 };

    private int healing;
    private bool isRaging;

    public int minHealValue { get; init; } = 7;
    public int maxHealValue { get; init; } = 9;

    public override int PowerForAll => _selfEnemy.PlanIndex == Order ? Power : 0;

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += Teach;
        _selfEnemy.OnHpDamagedHandler += _ => LosePatience();
    }

    public override int SelectPatternIndex()
    {
        healing = Rng.Range(minHealValue, maxHealValue + 1);
        return _selfEnemy.DrawPlan(isRaging ? 2 : 0, 2);
    }

    public override DescInfo GetDescInfo(int step) => _selfEnemy.PlanIndex == Recess
        ? Describe(eAbilityType.HealAll, "HealAll", healing)
        : Describe(eAbilityType.StrengthAll, "StrengthAll", Power);

    private void Teach()
    {
        ShowSkill(_selfEnemy.attackSpriteIndex, SkillTime); // it may have slipped out of its robe since it planned this
        AudioController.PlaySound(new(_selfEnemy.PlanIndex == Recess ? "recess" : "ruler"));
        foreach (var enemy in _battleSystem.AliveEnemies)
        {
            enemy.PlayPositiveAnim();
            if (_selfEnemy.PlanIndex == Recess)
            {
                enemy.Heal(enemy, healing);
                continue;
            }
            enemy.PlayEffect(Gains.Power, EffectTime);
            enemy.AddPower(Power);
        }
    }

    private void LosePatience()
    {
        if (isRaging || _selfEnemy.IsDead || 2 * _selfEnemy.CurrentHp > _selfEnemy.MaxHp) return;
        isRaging = true;
        _selfEnemy.Act(Rage());
    }

    private Steps Rage()
    {
        using var own = _selfEnemy.BeginAction();
        using var players = Player.BeginAction();
        yield return Wait.Seconds(Breath);
        yield return _selfEnemy.Act(outOfTheRobe.Show(_selfEnemy));
        yield return Wait.Seconds(Breath);
        if (!_battleSystem.IsPlayerDone) _selfEnemy.EnemyPatternSetup(Player);
        _battleSystem.ComputeEnemyState(); // the others have counted on its order
        yield return Wait.Seconds(Breath);
    }
}
