namespace Game;

/// <summary>What a pupil sets out with.</summary>
public sealed class Stats
{
    public int MaxHp { get; init; }

    /// <summary>Shots a turn, at least one.</summary>
    public int ShootCount { get => Math.Max(1, field); init; } = 1;
}
