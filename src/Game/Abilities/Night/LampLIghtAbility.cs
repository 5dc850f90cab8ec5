namespace Game;

/// <summary>
/// The lamp gathers Hope while it is struck. When the player hits the dark, it steps before it; there it spends its Hope on the player's Fear,
/// and goes back.
/// </summary>
public sealed class LampLIghtAbility : EnemyAbilityBase
{
    private const int Front = 1, Back = 3;
    private const float StepTime = 0.5f;

    /// <summary>How much farther than others it stands from the dark, whose numbers need the room.</summary>
    private const float Distance = 0.6f;

    private LampGlow glow = null!;
    private UIEntityBuffItem sign = null!;
    private EclipsingTerrorAbility dark = null!;
    private int hope;
    private bool isInFront;

    /// <summary>The first step for the ability is over; the next one is a change of place.</summary>
    private bool hasShone;

    /// <summary>With as much Hope, and as much Fear, the dark faints.</summary>
    public int HopeToFaint { get; init; } = 5;

    public override bool SetPatternAbility()
    {
        hasShone = false;
        if (!isInFront) return false;
        PlanDeed();
        PlanDeed();
        return true;
    }

    public override DescInfo GetDescInfo(int step) =>
        step == 0 ? Describe(eAbilityType.Hope, "Hope", HopeToFaint, 1) : DescribeSwap(isInFront ? "PositionSwapBack" : "PositionSwapFront");

    protected override void SetAbility()
    {
        _battleSystem.EnemyParent[Front].LocalPosition -= new Vector2(Distance, 0);
        _battleSystem.EnemyParent[Back].LocalPosition += new Vector2(Distance, 0);
        _selfEnemy.Object.SetParent(_battleSystem.EnemyParent[Back], keepPlace: false);
        var lord = _battleSystem.MainEnemies.Find(static enemy => enemy.AbilityBase is EclipsingTerrorAbility);
        if (!lord.Exists)
        {
            Log.Warning($"[{_selfEnemy.EnemySO.CodeName}] There is no dark to drive away.");
            return;
        }
        glow = LampGlow.Make();
        _selfEnemy.EffectTrs!.Add(glow.Object);
        sign = _selfEnemy.ShowAbility(0, static () => Describe(eAbilityType.Hope, "Hope", "HopePassive", [1]), showZero: true);
        _selfEnemy.ShowAbility(0, static () => DescribeSwap("PositionSwapPassive"));

        dark = (EclipsingTerrorAbility)lord.AbilityBase!;
        var lamp = (LampLightEnemy)_selfEnemy;
        lamp.OnFilled += AddHope;
        lamp.OnAbilityHandler += Act;
        lord.OnDamaged += ComeForward;
        lord.OnDeadHandler += () =>
        {
            ShineForth();
            lamp.GoOut();
        };
    }

    private static DescInfo DescribeSwap(string text) => Describe(eAbilityType.PositionSwap, "PositionSwap", text, []);

    /// <summary>Who strikes the dark with a shot calls the lamp, unless the night is too deep.</summary>
    private void ComeForward(Entity? attacker)
    {
        if (attacker is not { Blow: BlowKind.Direct, isCounterAttack: false } || dark.IsNight) return;
        if (_selfEnemy.SetPatternList.Count(static step => step.patternName == EnemyPattern.Ability) > 1) return;
        if (_selfEnemy.StatusMgr.HasDebuffType(eDebuffType.Fainting)) return;
        AudioController.PlaySound(new("lanternIn"));
        PlanDeed();
    }

    /// <summary>The first Hope lights it.</summary>
    private void AddHope(int count)
    {
        if (hope == 0)
        {
            AudioController.PlaySound(new("flame"));
            _selfEnemy.PlayEffect(Lanterns.Flame, 1);
        }
        hope += count;
        ShowHope();
    }

    private void ShowHope()
    {
        sign.SetBuffValueText(hope);
        glow.Shine(hope);
    }

    private void Act()
    {
        if (hasShone) _selfEnemy.Act(ChangePlaces());
        else if (hope > 0) _selfEnemy.Act(Shine());
        hasShone = true;
    }

    private Steps Shine()
    {
        using var action = _selfEnemy.BeginAction();
        ShowSkill(1, 4);
        yield return Wait.Seconds(1);

        CameraMoxa.Shake();
        ShineForth();
        Player.PlayEffect(DeedSigns.Hope, 2);
        if (hope >= HopeToFaint && dark.Fear >= HopeToFaint) dark.FaintFromLight();
        yield return Wait.Seconds(2);

        dark.AddFear(-hope);
        hope = 0;
        ShowHope();
        yield return Wait.Seconds(1);
    }

    private void ShineForth()
    {
        AudioController.PlaySound(new("hope"));
        _selfEnemy.PlayEffect(NightSigns.Daybreak, 2);
        glow.Shine(0);
    }

    private Steps ChangePlaces()
    {
        using var action = _selfEnemy.BeginAction();
        isInFront = !isInFront;
        dark.HoldBack(isInFront);
        if (isInFront) AudioController.PlaySound(new("reveille"));
        _battleSystem.MoveEnemy(_selfEnemy, isInFront ? Front : Back, leaps: true);
        _battleSystem.isEnemyChangedPos = true;
        yield return Wait.Seconds(StepTime);
    }
}
