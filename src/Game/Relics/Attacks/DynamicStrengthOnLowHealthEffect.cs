/*
 * Lends the player power while the base class finds the HP low, then takes back the amount that
 * LendPower returned.
 */
namespace Game;

/// <summary>Power while the player's HP are low.</summary>
public sealed class DynamicStrengthOnLowHealthEffect : BaseDynamicEffectOnLowHealth
{
    private int lent;

    public int strengthBonus { get; init; } = 3;

    public override void ApplyEffect() => lent = player!.LendPower(strengthBonus);
    public override void RemoveEffect() => player!.ChangePower(-lent);
}
