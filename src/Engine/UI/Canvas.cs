using System.Numerics;

namespace Engine;

public enum CanvasKind
{
    /// <summary>Before the main camera: 1080 units are the height of the view, and places are those of the world.</summary>
    Camera,

    /// <summary>Above everything: sizes are the same as before the camera, but places are pixels of the window.</summary>
    Overlay,

    /// <summary>Part of the world, a hundred units to one of the world's.</summary>
    World,
}

/// <summary>The root of a tree of rectangles. The first two kinds always fill the window; the size of the third is its own.</summary>
public sealed class Canvas(CanvasKind kind) : DrawScope
{
    /// <summary>At least this much fits into every window; a wider or higher one shows more.</summary>
    internal static readonly Vector2 Page = new(1920, 1080);

    /// <summary>How many pixels of the window a canvas unit has where nothing is scaled.</summary>
    internal static float PixelsPerUnit => Math.Min(Running.Screen.Size.X / Page.X, Running.Screen.Size.Y / Page.Y);

    public CanvasKind Kind { get; } = kind;

    /// <summary>The drawing layer of a canvas in the world.</summary>
    public int SortingLayer { get; set; }

    /// <summary>Canvases of one kind lie above each other in this order.</summary>
    public int Order { get; set; }

    /// <summary>The canvas that an object with a rectangle lies on.</summary>
    public static Canvas? Of(SceneObject inside)
    {
        while (inside.Parent is { Rect: not null } parent) inside = parent;
        return inside.Rect?.Canvas;
    }

    internal override void Enter(ref DrawState state)
    {
        if (Kind == CanvasKind.World)
        {
            state.DrawAsOne(SortingLayer, Order);
            return;
        }
        state.Stage = Kind == CanvasKind.Camera ? DrawStage.CameraCanvas : DrawStage.OverlayCanvas;
        state.DrawAsOne(0, Order);
    }

    protected override void OnCreate()
    {
        if (Object.Rect is null) throw new InvalidOperationException($"{Object.Path} needs a Rect to be a canvas.");
        if (Kind == CanvasKind.World) Object.LocalScale *= 0.01f;
    }

    protected override void OnEnable() => Fit();

    /// <summary>The camera has moved by now, and the window may have another size.</summary>
    protected override void OnLateUpdate() => Fit();

    private void Fit()
    {
        if (Kind == CanvasKind.World) return;
        var screen = Running.Screen;
        var window = screen.Size;
        var view = Kind == CanvasKind.Overlay ? new Bounds(Vector2.Zero, window) : screen.Visible;

        var rect = Object.Rect!;
        rect.Size = window / PixelsPerUnit;
        rect.Pivot = Anchors.Middle;
        Object.Position = view.Center;
        var scale = view.Size.Y / rect.Size.Y;
        if (Object.LocalScale.X != scale) Object.LocalScale = new Vector2(scale);
    }
}
