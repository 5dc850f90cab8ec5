/*
 * Adds the bounce bonus after the base has rolled for a critical hit, so luck doubles only value
 * and GainedDamage.
 */
namespace Game;

/// <summary>Stronger with every bounce of this turn.</summary>
public sealed class BounceBonusAttackEffect : AttackEffect
{
    public int bounceBonusDamage { get; init; }

    public override string? DeckDescKey => "Deck_BounceBonusAttack";
    public override string description => Describe(value, bounceBonusDamage);

    /// <summary>
    /// With a bonus of 2, three bounces add 6.
    /// </summary>
    protected override int GetDamageAmount(WardUse use) => base.GetDamageAmount(use) + bounceBonusDamage * use.Bounces;
}
