namespace Game;

/// <summary>Lets relic icons rise over the player's head, one after another.</summary>
public sealed class RelicEffectIconDisplayer : Component
{
    public required Template icon { get; init; }

    /// <summary>Seconds from one icon to the next.</summary>
    public float interval { get; init; } = 0.2f;

    public Steps PlayRelicIconsInSequence(List<Picture> sprites, Vector2 basePosition, Action? onComplete) => throw new NotImplementedException();
}
