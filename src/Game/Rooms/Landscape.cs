namespace Game;

/// <summary>The place in which a room without a field lies, behind all that happens there. What can move in it does.</summary>
public static class Landscape
{
    /// <param name="layers">Back to front.</param>
    public static SceneObject Make(params IEnumerable<string> layers) => new("Place")
    {
        Rect = UIRect.Fill(),
        Components = [new Canvas(CanvasKind.Camera) { Order = -2 }],
        Children =
        [
            new("Landscape")
            {
                Rect = new() { SizeBeyondAnchors = new(1920, 1080) },
                Components = [new CoversWindow()],
                Children = [.. layers.Select(static layer => new SceneObject(layer) { Rect = new(), Components = [new FigureSprite(layer), new Animator()] })],
            },
        ],
    };
}
