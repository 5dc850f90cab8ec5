namespace Game;

/// <summary>The template of a page full of relic cards. Places are those of the sheet that it lies on.</summary>
public static class RelicPage
{
    private const float CardScale = 0.8f;

    private static readonly Vector2 cell = new(286, 384);

    /// <param name="columns">Cards beside each other.</param>
    public static ScrollView Make(UIRect place, int columns)
    {
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, SizeBeyondAnchors = Vector2.Zero };
        var view = new ScrollView { Content = content, RevealMargin = 30 };
        _ = new SceneObject("Page")
        {
            Rect = place,
            Components = [new Mask(), view],
            Children = [new("Relics") { Rect = content, Components = [new GridLayout(cell) { Columns = columns, FitsHeight = true, Padding = new(0, 14), Align = Anchors.TopLeft }] }],
        };
        return view;
    }

    /// <summary>A place on the page with a card that is there to be read.</summary>
    public static SceneObject Entry()
    {
        var card = RelicCard.Make();
        var toggle = card.Get<Toggle>()!;
        toggle.IsInteractable = false;
        card.Add(new FocusableToggle { targetToggle = toggle });
        return new("Relic") { Rect = new() { SizeBeyondAnchors = cell }, LocalScale = new(CardScale), Children = [card] };
    }
}
