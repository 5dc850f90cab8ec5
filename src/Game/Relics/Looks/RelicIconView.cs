namespace Game;

/// <summary>A relic icon that rises, grows and fades.</summary>
public sealed class RelicIconView : Component
{
    public required Sprite spriteRenderer { get; init; }
    public float addPosY { get; init; } = 1.5f;
    public float moveDuration { get; init; } = 0.4f;
    public float scaleY { get; init; } = 2;
    public float scaleDuration { get; init; } = 0.6f;
    public float fadeDuration { get; init; } = 0.6f;

    public void Initialize(Picture sprite, Vector2 position, Action? onComplete) => throw new NotImplementedException();
}
