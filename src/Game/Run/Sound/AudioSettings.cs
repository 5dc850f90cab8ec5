namespace Game;

/// <summary>What the game can play.</summary>
public sealed class AudioSettings
{
    public Music Music { get; init; } = new();
    public Sounds Sounds { get; init; } = new();
}
