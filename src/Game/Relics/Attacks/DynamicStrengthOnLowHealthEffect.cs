namespace Game;

/// <summary>Power while the player's HP are low.</summary>
public sealed class DynamicStrengthOnLowHealthEffect : BaseDynamicEffectOnLowHealth
{
    public int strengthBonus { get; init; } = 3;

    public override void ApplyEffect() => player!.AddPower(strengthBonus);
    public override void RemoveEffect() => player!.AddPower(-strengthBonus);
}
