/*
 * Puts the tray bonus into the damage before the critical roll, so luck doubles it too.
 */
namespace Game;

/// <summary>Stronger with enough wards in the tray.</summary>
public sealed class CollectCountBonusAttackEffect : AttackEffect
{
    public int requiredCollectCount { get; init; } = 5;
    public int bonusDamage { get; init; } = 5;

    public override string? DeckDescKey => "Deck_CollectCountBonusAttack";
    public override string description => Describe(value, bonusDamage);

    /// <summary>
    /// With value 6 and five wards, a critical hit makes (6 + 5) * 2 = 22.
    /// </summary>
    protected override int GetDamageAmount(WardUse use) =>
        RollCritical(use.User, value + (use.Taken.Count >= requiredCollectCount ? bonusDamage : 0) + use.GainedDamage);
}
