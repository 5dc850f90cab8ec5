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

/// <summary>The root of a tree of rectangles.</summary>
public sealed class Canvas(CanvasKind kind) : Component
{
    public CanvasKind Kind { get; } = kind;
    public int Order { get; init; }
}
