namespace Game;

/// <summary>Wards and relics in shops cost less.</summary>
public sealed class ShopDiscountEffect : BaseRelicEffect
{
    public float discountRate { get; init; }

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.ShopOnly;
}
