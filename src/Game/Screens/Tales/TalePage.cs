namespace Game;

/// <summary>What every tale is made of: pictures that fill the window, and below them a stroke of ink with the words.</summary>
internal static class TalePage
{
    /// <param name="cut">The share of what is too high for a wide window that goes at the lower edge.</param>
    public static SceneObject Pictures(float cut, params ReadOnlySpan<SceneObject> pictures)
    {
        var page = Page(cut, pictures);
        page.Add(new CoversWindow());
        return page;
    }

    /// <summary>Who stands in such a picture, and is to be seen as a whole in every window.</summary>
    /// <param name="floor">The share of the height below their feet.</param>
    public static SceneObject Figures(float floor, SceneObject figures) => Page(floor, figures);

    public static SceneObject Stroke() => new("Stroke") { Rect = UIRect.Box(330, 838, 1260, 279, Anchors.Bottom), Components = [new Image("hud-brush"), new BrushStroke()] };

    public static SceneObject Words(string term) => new("Words")
    {
        Rect = UIRect.Box(470, 886, 980, 180, Anchors.Bottom),
        Components = [new Label { Term = term, Style = TextStyles.OnLacquer with { Size = 36, IsBold = true } }],
    };

    private static SceneObject Page(float fixedHeight, params ReadOnlySpan<SceneObject> pictures)
    {
        Assets.Preload(pictures.ToArray().SelectMany(Drawings)); // the others while the first one is looked at
        return new("Pictures")
        {
            Rect = new() { Anchor = new(0.5f, fixedHeight), Pivot = new(0.5f, fixedHeight), SizeBeyondAnchors = new(1920, 1080) },
            Children = pictures,
        };
    }

    private static IEnumerable<string> Drawings(SceneObject picture) =>
        picture.GetAllInChildren<Image>(includeInactive: true).Select(static image => image.Picture?.Name ?? "").Where(Assets.HasPicture);
}
