namespace Game;

/// <summary>Gives the pointer a picture of its own while it is over this object.</summary>
public sealed class CursorManager : Component
{
    private SceneObject? cursor;

    public required Picture cursorTexture { get; init; }

    /// <summary>The point of the picture that points, in pixels from its upper left corner.</summary>
    public Vector2 hotSpot { get; init; }

    protected override void OnPointerEnter(PointerEvent e)
    {
        Input.Cursor = CursorMode.Hidden;
        cursor = Scenes.Add(new SceneObject("Cursor")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay) { Order = int.MaxValue }],
            Children = [new SceneObject("Picture")
            {
                Rect = new UIRect { Anchor = Vector2.Zero, Pivot = new Vector2(0, 1), SizeBeyondAnchors = cursorTexture.Size },
                Components = [new Image { Picture = cursorTexture }],
            }],
        });
        Follow();
    }

    protected override void OnPointerExit(PointerEvent e) => Restore();

    protected override void OnUpdate()
    {
        if (cursor.Exists) Follow();
    }

    protected override void OnDisable() => Restore();

    private void Follow() => cursor!.Children[0].Rect!.AnchoredPosition = Input.Pointer + new Vector2(-hotSpot.X, hotSpot.Y);

    private void Restore()
    {
        if (!cursor.Exists) return;
        cursor.Destroy();
        cursor = null;
        Input.Cursor = CursorMode.Visible;
    }
}
