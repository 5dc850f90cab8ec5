namespace Game;

/// <summary>Takes a share of every shield that the bearer gains.</summary>
public sealed class DebuffBreak : StatusBase
{
    /// <summary>The share that is left.</summary>
    public float Ratio { get; init; } = 0.8f;
}
