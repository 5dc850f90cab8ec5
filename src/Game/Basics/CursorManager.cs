namespace Game;

/// <summary>Gives the pointer a picture of its own while it is over this object.</summary>
public sealed class CursorManager : Component
{
    private SceneObject? cursor;

    /// <summary>It points with the point it stands on.</summary>
    public required Picture cursorTexture { get; init; }

    protected override void OnPointerEnter(PointerEvent e)
    {
        if (Input.PointerHeld) return; // the hand has something else in mind
        var picture = new SceneObject("Picture")
        {
            Rect = new() { Pivot = cursorTexture.Pivot, SizeBeyondAnchors = cursorTexture.Size },
            Components = [new Image(cursorTexture)],
        };
        cursor = Scenes.Add(new SceneObject("Cursor") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Overlay) { Order = int.MaxValue }], Children = [picture] });
        Follow();
    }

    protected override void OnPointerExit(PointerEvent e) => Restore();

    protected override void OnUpdate() => Follow();

    protected override void OnDisable() => Restore();

    private void Follow()
    {
        if (!cursor.Exists) return;
        Input.Cursor = CursorMode.Hidden; // the usual pointer comes back when the player takes up the mouse again
        cursor.Children[0].Position = Input.Pointer;
    }

    private void Restore()
    {
        if (!cursor.Exists) return;
        cursor.Destroy();
        cursor = null;
        Input.Cursor = CursorMode.Visible;
    }
}
