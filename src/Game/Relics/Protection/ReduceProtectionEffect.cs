namespace Game;

/// <summary>An oath: the player gains less shield.</summary>
public sealed class ReduceProtectionEffect : BaseRelicEffect, IMysteryRelicCounter, IRelicValueProvider
{
    int IMysteryRelicCounter.RelicID { get; set; }
    bool IMysteryRelicCounter.IsMysteryRelic { get; set; }

    /// <summary>The share of every gain that is lost.</summary>
    public float normalReduction { get; init; } = 0.5f;

    /// <summary>The same on the highest watches.</summary>
    public float abyssReduction { get; init; } = 0.75f;

    public float GetCurrentReductionRate() => GameDataManager.instance.Run.Watch.OfStrangers(normalReduction, abyssReduction);
    public object?[] GetDynamicValues() => [100 * GetCurrentReductionRate()];
}
