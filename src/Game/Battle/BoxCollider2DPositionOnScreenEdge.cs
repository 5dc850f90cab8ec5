namespace Game;

/// <summary>A wall that places itself on an edge of the view.</summary>
public sealed class BoxCollider2DPositionOnScreenEdge : Component
{
    public enum WallSide { Left, Right, Top, Bottom }

    public BoxCollider zone { get; init; } = null!;
    public WallSide wallSide { get; init; }
    public float padding { get; init; }
}
