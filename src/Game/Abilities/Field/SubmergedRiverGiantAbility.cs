/*
 * Alternates two deeds through isFlooding, which SetPatternAbility flips at planning time and
 * which the description and the handler then read, so both speak of the same deed. Each flood
 * raises the count in floods, and the count sets the water's height. When it reaches AbilityCount,
 * RiseUp runs and only eddies are planned from then on, two at a time.
 */
namespace Game;

/// <summary>Lets the river rise over the field and stirs eddies in it, in turns. With the last flood the giant rises himself, and only stirs.</summary>
public sealed class SubmergedRiverGiantAbility : EnemyAbilityBase
{
    private const int FloodLook = 1, EddyLook = 2, RisenEddyLook = 4;

    /// <summary>The part of the field that each flood covers.</summary>
    private const float Rise = 0.1f;

    private int floods;
    private bool isFlooding;

    /// <summary>Floods until the giant rises.</summary>
    public int AbilityCount { get; init; } = 4;
    public int AscensionAddPower { get; init; } = 5;
    public int MinShield { get; init; } = 7;
    public int MaxShield { get; init; } = 11;
    public required ObstructionSO Eddy { get; init; }

    /// <summary>
    /// Equality is enough, as no flood is planned once the count is reached.
    /// </summary>
    private bool HasRisen => floods == AbilityCount;
    private int Eddies => HasRisen ? 2 : 1;

    public override bool SetPatternAbility()
    {
        // With AbilityCount 4, and each planned flood carried out, calls 1, 3, 5 and 7 plan
        // floods; from the eighth on there are only eddies.
        isFlooding = !isFlooding && !HasRisen;
        if (!isFlooding) return false;
        _selfEnemy.Plan(new Pattern { patternName = EnemyPattern.Shield, minValue = MinShield, maxValue = MaxShield });
        PlanDeed();
        return true;
    }

    public override DescInfo GetDescInfo(int step) =>
        isFlooding ? Describe(eAbilityType.Flooding, "Flooded", "WaterArea", []) : Describe(eAbilityType.Swirl, "Whirlpool", Eddies);

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += () =>
        {
            if (isFlooding) Flood();
            else Stir();
        };
        _selfEnemy.OnDeadHandler += static () => AchievementManager.Unlock(eAchievement.BossBattle_Giant_1);
    }

    private void Flood()
    {
        ShowSkill(FloodLook, 0.6f);
        // Counted before the water is filled, so the first flood covers 0.1 and the fourth 0.4,
        // and HasRisen below already sees this one.
        floods++;
        _battleSystem.ScrollSpawner.FillWater(Rise * floods);
        if (HasRisen) _selfEnemy.Act(RiseUp());
    }

    private void Stir()
    {
        ShowSkill(HasRisen ? RisenEddyLook : EddyLook, 0.5f);
        Scatter(Eddy, Eddies, _selfEnemy.EnemySO.SkillSoundList.ElementAtOrDefault(1));
    }

    private Steps RiseUp()
    {
        using var action = _selfEnemy.BeginAction();
        yield return Wait.For(_selfEnemy.Act(new Transformation { First = 1, Second = 2, Alternates = true, Result = 3, AttackLook = 3 }.Show(_selfEnemy)));
        AchievementManager.Unlock(eAchievement.BossAbilities_Giant_1);
        yield return Wait.Seconds(1);
        _selfEnemy.AddPower(AscensionAddPower);
    }
}
