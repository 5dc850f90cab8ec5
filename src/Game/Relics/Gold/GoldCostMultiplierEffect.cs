namespace Game;

/// <summary>Everything costs several times as many coins.</summary>
public sealed class GoldCostMultiplierEffect : BaseRelicEffect
{
    public int multiplier { get; init; } = 3;

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.Global;
}
