namespace Game;

/// <summary>The bar beside a list: a roller on a rod.</summary>
public static class ScrollRod
{
    private const float Width = 36;

    /// <param name="right">From the right edge of the parent to the middle of the rod.</param>
    /// <param name="top">From the upper edge, and from the lower one.</param>
    public static SceneObject Make(ScrollView list, float right, float top, float bottom)
    {
        var roller = new SceneObject("Roller")
        {
            Rect = new() { Anchor = Anchors.Top, Pivot = Anchors.Top, SizeBeyondAnchors = new(Width) },
            Components = [new Image("hud-scrollbar-thumb")],
        };
        return new("Scroll bar")
        {
            Rect = new()
            {
                AnchorMin = Anchors.BottomRight, AnchorMax = Anchors.TopRight,
                AnchoredPosition = new(-right, (bottom - top) / 2), SizeBeyondAnchors = new(Width, -top - bottom),
            },
            Components = [new ScrollBar { View = list, Thumb = roller.Rect! }],
            Children = [new("Rod") { Rect = UIRect.Fill(), Components = [new Image("hud-scrollbar")] }, roller],
        };
    }
}
