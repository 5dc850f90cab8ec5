namespace Game;

/// <summary>The slash of the sword: grows thin and is gone after its time, bounces left or not.</summary>
public sealed class SwordAuraProjectile : DragProjectile
{
    public required Sprite spriteRenderer { get; init; }
}
