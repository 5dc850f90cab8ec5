namespace Game;

/// <summary>The template of a page full of cards. Places are those of the sheet that it lies on.</summary>
public static class BookPage
{
    private const float CardScale = 0.8f;

    private static readonly Vector2 cell = new(286, 400);

    /// <param name="columns">Cards beside each other.</param>
    public static ScrollView Make(UIRect place, int columns)
    {
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, SizeBeyondAnchors = Vector2.Zero };
        var view = new ScrollView { Content = content, RevealMargin = 30 };
        _ = new SceneObject("Page")
        {
            Rect = place,
            Components = [new Mask(), view],
            Children =
            [
                new("Cards") { Rect = content, Components = [new GridLayout(cell) { Columns = columns, FitsHeight = true, Padding = new(0, 34), Align = Anchors.TopLeft }] },
            ],
        };
        return view;
    }

    /// <summary>A place for a card.</summary>
    public static SceneObject Entry(params Component[] components) =>
        new("Entry") { Rect = new() { SizeBeyondAnchors = cell }, LocalScale = new(CardScale), Components = components };

    /// <summary>A card that is there to be read, not to be chosen.</summary>
    public static SceneObject Readable(SceneObject card)
    {
        card.Get<Toggle>()!.IsInteractable = false;
        return card;
    }
}
