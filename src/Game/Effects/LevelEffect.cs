namespace Game;

/// <summary>What a ward does at one upgrade level.</summary>
public sealed class LevelEffect
{
    /// <summary>Turns until the ward returns to the field; 0 leaves it to the ward.</summary>
    public int Cooldown { get; init; }

    /// <summary>In the order in which they act.</summary>
    public BaseDeckEffect[] Effects { get; init; } = [];
}
