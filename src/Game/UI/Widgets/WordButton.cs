namespace Game;

/// <summary>Buttons with a word on them.</summary>
public static class WordButton
{
    /// <summary>Takes something, or goes on.</summary>
    public static Button Red(string term, UIRect place, float letters = 30) => Make("hud-button", term, place, TextStyles.Button with { Size = letters });

    /// <summary>Changes nothing, or asks first.</summary>
    public static Button Quiet(string term, UIRect place, float letters = 30) => Make("hud-quiet", term, place, TextStyles.QuietButton with { Size = letters });

    /// <summary>A way out that comes from the left edge of the screen. It reaches beyond it, so that it can swing.</summary>
    /// <param name="middle">How far its middle lies below the upper edge of the page.</param>
    public static Button Edge(string term, float middle) => Make("hud-edge", term, UIRect.Box(-60, middle - 48, 290, 96, Anchors.BottomLeft), TextStyles.QuietButton, hidden: 60);

    private static Button Make(string skin, string term, UIRect place, TextStyle letters, float hidden = 0)
    {
        var button = new Button(skin);
        _ = new SceneObject(term)
        {
            Rect = place,
            Components = [new Image(), button],
            Children = [new("Word") { Rect = UIRect.Fill(35 + hidden, 0, 35, 6), Components = [new Label { Term = term, Style = letters }] }],
        };
        return button;
    }
}
