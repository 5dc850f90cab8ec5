namespace Game;

/// <summary>Buttons with a word on them.</summary>
public static class WordButton
{
    /// <summary>Takes something, or goes on.</summary>
    public static Button Red(string term, UIRect place, float letters = 30) => Make("hud-button", term, place, TextStyles.Button with { Size = letters });

    /// <summary>Changes nothing, or asks first.</summary>
    public static Button Quiet(string term, UIRect place, float letters = 30) => Make("hud-quiet", term, place, TextStyles.QuietButton with { Size = letters });

    /// <summary>A way out that comes from the left edge of the screen, or from the right one. It reaches beyond it, so that it can swing.</summary>
    /// <param name="middle">How far its middle lies below the upper edge of the page. It keeps its distance to the nearer edge.</param>
    public static Button Edge(string term, float middle, float width = 230, bool isRight = false)
    {
        const float Hidden = 60, Tip = 25;
        var anchor = new Vector2(isRight ? 1 : 0, middle < 540 ? 1 : 0);
        var place = UIRect.Box(isRight ? 1920 - width : -Hidden, middle - 48, width + Hidden, 96, anchor);
        var button = Make("hud-edge", term, place, TextStyles.QuietButton, left: isRight ? Tip : Hidden, right: isRight ? Hidden : Tip);
        button.Object.Get<Image>()!.FlipX = isRight;
        return button;
    }

    /// <param name="left">How much more of the plate than usual is not for the word.</param>
    private static Button Make(string skin, string term, UIRect place, TextStyle letters, float left = 0, float right = 0)
    {
        var button = new Button(skin);
        _ = new SceneObject(term)
        {
            Rect = place,
            Components = [new Image(), button],
            Children = [new("Word") { Rect = UIRect.Fill(35 + left, 0, 35 + right, 6), Components = [new Label { Term = term, Style = letters }] }],
        };
        return button;
    }
}
