/*
 * Checks where rectangles on camera, overlay and world canvases end up, in world units and in
 * pixels. Each test builds a canvas with a child, adds it through Running.Scenes and compares
 * places with a small tolerance. A hundred canvas units make one world unit, and anchored offsets
 * count from the anchor to the pivot.
 */
namespace Engine.Tests;

public class CanvasTests
{
    private readonly Session session = TestSession.New();

    /// <summary>
    /// The layout is made for 1920 x 1080 and scaled by the smaller ratio; the other direction
    /// gains room. 1280 x 1024 scales by 2/3, so the height becomes 1024 / (2/3) = 1536, or 15.36
    /// in the world.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 19.2f, 10.8f)]
    [InlineData(3840, 2160, 19.2f, 10.8f)]
    [InlineData(2560, 1080, 25.6f, 10.8f)]
    [InlineData(1280, 1024, 19.2f, 15.36f)]
    public void ACornerKeepsItsDistanceInEveryWindow(int width, int height, float worldWidth, float worldHeight)
    {
        // Both corners exist before the window changes its size, so they have to follow it.
        var (camera, overlay) = (Corner(CanvasKind.Camera), Corner(CanvasKind.Overlay));

        ((NoWindow)session.Platform.Window).Size = new(width, height);
        session.Run(2);

        var scale = Math.Min(width / 1920f, height / 1080f);
        Near(new(worldWidth / 2 - 0.4f, worldHeight / 2 - 0.3f), camera.Position);
        Near(new(width - 40 * scale, height - 30 * scale), overlay.Position);
        // The pivot is the local origin, so ToPixels and ToLocal have to undo each other here.
        Near(new(width - 40 * scale, height - 30 * scale), camera.Rect!.ToPixels(Vector2.Zero));
        Near(Vector2.Zero, camera.Rect.ToLocal(new(width - 40 * scale, height - 30 * scale)));
        Assert.Empty(session.Faults());

        static SceneObject Corner(CanvasKind kind)
        {
            var corner = new SceneObject("Corner") { Rect = UIRect.Box(1780, 0, 100, 60, Anchors.TopRight) };
            // With the pivot in the middle of the right edge, Position is a point 40 left of the
            // corner and 30 below it.
            corner.Rect.Pivot = new(1, 0.5f);
            corner.Rect.AnchoredPosition = new(-40, -30);
            Running.Scenes.Add(new("Canvas") { Rect = new(), Components = [new Canvas(kind)], Children = [corner] });
            return corner;
        }
    }

    [Fact]
    public void ACanvasInTheWorldCountsHundredthsAndGoesWithItsOwner()
    {
        var badge = new SceneObject("Badge") { Rect = new() { Size = new(50, 20), AnchoredPosition = new(30, 100) } };
        var owner = new SceneObject("Enemy") { Children = [new("Canvas") { Rect = new(), Components = [new Canvas(CanvasKind.World)], Children = [badge] }] };
        Running.Scenes.Add(owner, new(2, -1));

        // No frame has run: (2, -1) plus (0.3, 1) has to be there at once, and again after the
        // owner moves.
        Near(new(2.3f, 0), badge.Position);
        owner.Position = new(3, -1);
        Near(new(3.3f, 0), badge.Position);
        Near(new(3.3f + 0.25f, 0.1f), badge.Rect!.WorldBounds.Max);
    }

    [Fact]
    public void TheNearestPointOfATurnedRectangleIsFound()
    {
        var box = new SceneObject("Box") { Rect = new() { Size = new(200, 100) } };
        Running.Scenes.Add(new("Canvas") { Rect = new(), Components = [new Canvas(CanvasKind.Camera)], Children = [box] });
        // Turned by 90 degrees, the box reaches 0.5 sideways and 1 upwards. The point at x = 4 is
        // therefore drawn in to 0.5, where the unturned box would give 1. A point inside comes
        // back unchanged.
        box.LocalRotation = 90;

        Near(new(0.5f, 0.3f), box.Rect!.ClosestPoint(new(4, 0.3f)));
        Near(new(0.2f, 0.3f), box.Rect.ClosestPoint(new(0.2f, 0.3f)));
    }

    private static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"expected {expected}, was {actual}");
}
