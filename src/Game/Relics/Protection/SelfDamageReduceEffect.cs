namespace Game;

/// <summary>The HP that the player gives up itself cost less.</summary>
public sealed class SelfDamageReduceEffect : BaseRelicEffect
{
    /// <summary>The share that is saved.</summary>
    public float reduceRate { get; init; }
}
