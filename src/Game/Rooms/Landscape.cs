namespace Game;

/// <summary>The place in which a room without a field lies.</summary>
public static class Landscape
{
    /// <param name="layers">Back to front.</param>
    public static SceneObject Make(params string[] layers) => new("Landscape")
    {
        Rect = new() { SizeBeyondAnchors = new(1920, 1080) },
        Components = [new CoversWindow()],
        Children = [.. layers.Select(Assets.Picture).Select(static layer => new SceneObject(layer.Name) { Rect = new() { SizeBeyondAnchors = layer.Size }, Components = [new Image(layer)] })],
    };
}
