/*
 * Chooses between two shield amounts by the user's HP at the moment of use; the increased amount
 * replaces the plain one.
 */
namespace Game;

/// <summary>More shield for whoever has lost half of the HP.</summary>
public sealed class HealthThresholdShieldEffect : ShieldEffect
{
    public int increasedShieldValue { get; set; }

    public override string? DeckDescKey => "Deck_HealthThresholdShield";
    public override string description => Describe(value, increasedShieldValue);

    /// <summary>
    /// Exactly half counts as well: 10 of 20 HP gives the increased amount, 11 does not.
    /// </summary>
    public override int GetShieldAmount(WardUse use) =>
        (2 * use.User.CurrentHp <= use.User.MaxHp ? increasedShieldValue : value) + use.GainedShield;

    protected override void Gain(int damage, int shield)
    {
        value += shield;
        increasedShieldValue += shield;
    }
}
