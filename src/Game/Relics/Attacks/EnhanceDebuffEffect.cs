namespace Game;

/// <summary>Makes one kind of debuff stronger when the player gives it.</summary>
public sealed class EnhanceDebuffEffect : BaseRelicEffect
{
    public eDebuffType debuffToEnhance { get; init; }
    public EnhancementType enhancementType { get; init; }
    public int additionalValue { get; init; }
    public float newRatio { get; init; }

    public enum EnhancementType { AddToValue, SetRatio }
}
