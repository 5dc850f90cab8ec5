namespace Game;

/// <summary>Won battles pay more coins.</summary>
public sealed class GoldBonusEffect : BaseRelicEffect
{
    public float bonusRate { get; init; }

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.Global;
}
