namespace Game;

/// <summary>An effect set for each kind of flask, in the order of <see cref="ePotionType"/>.</summary>
public sealed class PotionEffectSet : WeaponEffectSet
{
    public EffectSet CrossEffects { get; init; } = new();
    public EffectSet SpreadEffects { get; init; } = new();
    public EffectSet CircleEffects { get; init; } = new();

    public override EffectSet? GetEffectSet(int select) => (ePotionType)select switch
    {
        ePotionType.Cross => CrossEffects,
        ePotionType.Spread => SpreadEffects,
        ePotionType.Circle => CircleEffects,
        _ => null,
    };
}
