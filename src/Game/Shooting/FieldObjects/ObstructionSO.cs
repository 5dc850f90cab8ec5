namespace Game;

/// <summary>What stands in the way on the field, with its numbers.</summary>
public sealed class ObstructionSO : SpawnableSO
{
    /// <summary>The player's turns for which it stays; 0 when only a shot removes it.</summary>
    public int Turns { get; init; }

    /// <summary>How many hits it takes to break.</summary>
    public int Hits { get; init; } = 1;

    /// <summary>The damage, or the value of the status, that it gives.</summary>
    public int Strength { get; init; }
}
