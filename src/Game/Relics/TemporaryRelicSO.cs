namespace Game;

/// <summary>A relic that a stranger lends for some battles.</summary>
public sealed class TemporaryRelicSO : RelicSO
{
    /// <summary>Won battles until it is gone.</summary>
    public int CombatDuration { get; init; } = 3;
}
