namespace Game;

/// <summary>The bow's arrow: flashes at every bounce; a weak one falls in an arc.</summary>
public sealed class ArrowProjectile : DragProjectile
{
    public required Sprite arrowSpriteRenderer { get; init; }

    /// <summary>The end of the arrow's dissolving.</summary>
    public void OnEndDissolveAnim() => OnShouldDestroy();
}
