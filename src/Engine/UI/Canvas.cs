namespace Engine;

public enum CanvasKind
{
    /// <summary>Before the main camera: 1080 units are the height of the view, and places are those of the world.</summary>
    Camera,

    /// <summary>Above everything; one unit is one pixel of the window.</summary>
    Overlay,

    /// <summary>Part of the world, a hundred units to one of the world's.</summary>
    World,
}

/// <summary>The root of a tree of rectangles. The first two kinds always fill the window; the size of the third is its own.</summary>
public sealed class Canvas(CanvasKind kind) : DrawScope
{
    public CanvasKind Kind { get; } = kind;

    /// <summary>The drawing layer of a canvas in the world.</summary>
    public int SortingLayer { get; set; }

    /// <summary>Canvases of one kind lie above each other in this order.</summary>
    public int Order { get; set; }

    internal override void Enter(ref DrawState state) => throw new NotImplementedException();
}
