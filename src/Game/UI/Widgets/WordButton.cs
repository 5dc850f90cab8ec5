namespace Game;

/// <summary>Buttons with a word on them.</summary>
public static class WordButton
{
    /// <summary>From the ends of the plate to the word.</summary>
    private const float Margin = 35;

    /// <summary>Takes something, or goes on.</summary>
    public static Button Red(string term, UIRect place, float letters = 30) => Make("hud-button", term, place, TextStyles.Button with { Size = letters });

    /// <summary>Changes nothing, or asks first.</summary>
    public static Button Quiet(string term, UIRect place, float letters = 30) => Make("hud-quiet", term, place, TextStyles.QuietButton with { Size = letters });

    /// <summary>A way out that comes from the left edge of the screen, or from the right one. It reaches beyond it, so that it can swing.</summary>
    /// <param name="middle">How far its middle lies below the upper edge of the page. It keeps its distance to the nearer edge.</param>
    /// <param name="width">What is seen of it. A longer word makes it longer.</param>
    public static Button Edge(string term, float middle, float width = 230, bool isRight = false)
    {
        const float Hidden = 60, Tip = 25;
        var (outside, isLow) = (isRight ? 1 : 0, middle >= 540);
        var place = new UIRect
        {
            Anchor = new(outside, isLow ? 0 : 1),
            Pivot = new(outside, 0.5f),
            AnchoredPosition = new(isRight ? Hidden : -Hidden, isLow ? 1080 - middle : -middle),
            SizeBeyondAnchors = new(width + Hidden, 96),
        };
        var button = Make("hud-edge", term, place, TextStyles.QuietButton, UIRect.At((isRight ? Tip - Hidden : Hidden - Tip) / 2, 3, 0, 0));
        button.Object.Get<Image>()!.FlipX = isRight;
        button.Object.Add(new FitsWord { Margin = 2 * Margin + Hidden + Tip });
        return button;
    }

    /// <param name="word">Where the word stands; within the plate when left out.</param>
    private static Button Make(string skin, string term, UIRect place, TextStyle letters, UIRect? word = null)
    {
        var button = new Button(skin);
        _ = new SceneObject(term)
        {
            Rect = place,
            Components = [new Image(), button],
            Children = [new("Word") { Rect = word ?? UIRect.Fill(Margin, 0, Margin, 6), Components = [new Label { Term = term, Style = letters }] }],
        };
        return button;
    }
}
