/*
 * Builds the parts from which a book panel is put together: a masked window onto a page, a roller
 * at its left edge, tabs, a cross and the dark ground behind them. Make joins a list and a cross
 * that already have scene objects of their own, and gives window and roller to a
 * ScrollUnrollAnimator, which narrows the one and moves the other. Panel then wraps the finished
 * sheet and starts inactive, so its owner has to activate it.
 */
namespace Game;

/// <summary>The template of a large sheet of paper on a roller, with tabs at its upper edge. All measures are those of the page.</summary>
public static class BookSheet
{
    /// <summary>
    /// The window, the inner page and the places in Make are worked out from this size, so a change
    /// here moves them against each other.
    /// </summary>
    private static readonly Vector2 page = new(1920, 1080);

    /// <param name="list">What lies on the paper.</param>
    public static SceneObject Make(ScrollView list, Button cross, params SceneObject[] tabs)
    {
        // The same two rects go to the animator and into the scene below, so that moving them
        // moves what is seen. The animator reads its full width, 1660, when it is made, so the
        // size must be set by then. With its right edge 830 right of the middle, the window spans
        // 130 to 1790 on the page, just as the paper does.
        var (roller, window) = (UIRect.Box(87, 112, 90, 970), new UIRect { Pivot = Anchors.Right, AnchoredPosition = new(830, 0), SizeBeyondAnchors = new(1660, page.Y) });
        return new("Sheet")
        {
            Rect = UIRect.Fill(),
            Components = [new ScrollUnrollAnimator(window, roller)],
            Children =
            [
                new("Window")
                {
                    // Held at its right edge, it loses width from the left as the sheet is rolled
                    // up, and the mask cuts off what lies outside.
                    Rect = window,
                    Components = [new Mask()],
                    Children =
                    [
                        new("Page")
                        {
                            // Hangs on the window's right edge and not on its left, so the content
                            // stands still while the window narrows. The 130 beyond that edge
                            // leads from 1790 to 1920, the right edge of the page, which lets the
                            // children use plain page measures.
                            Rect = new() { Anchor = Anchors.Right, Pivot = Anchors.Right, AnchoredPosition = new(130, 0), SizeBeyondAnchors = page },
                            Children =
                            [
                                new("Paper") { Rect = UIRect.Box(130, 156, 1660, 904), Components = [new Image("hud-panel-paper"), new Catcher()] },
                                .. tabs,
                                list.Object,
                                new("Rod") { Rect = UIRect.Box(1716, 280, 36, 730), Children = [ScrollRod.Make(list, right: 18, top: 0, bottom: 0)] },
                                cross.Object,
                            ],
                        },
                    ],
                },
                new("Roller") { Rect = roller, Components = [new Image("hud-scrollbar-thumb")] },
            ],
        };
    }

    /// <summary>A closed panel with a sheet, before which everything but the strip gets dark.</summary>
    public static SceneObject Panel(CanvasGroup group, SceneObject sheet) => new("Panel")
    {
        Active = false,
        Rect = UIRect.Fill(),
        Components = [group],
        Children = [new("Dark") { Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0), Components = [new Image { Color = TextStyles.Night.WithAlpha(0.74f) }, new Catcher()] }, sheet],
    };

    /// <summary>The way out, in the upper corner.</summary>
    public static Button Cross()
    {
        var cross = new Button();
        // The object is not kept here: Make reaches it later through cross.Object.
        _ = new SceneObject("Cross")
        {
            Rect = UIRect.Box(1676, 176, 80, 80),
            Components = [cross, new UIButtonAnimation()],
            Children =
            [
                new("Picture") { Rect = new() { SizeBeyondAnchors = new(52) }, Components = [new Image("hud-cross")] },
                ShortcutIcon.Make(eControllerKey.EastButton, eKeyboardKey.Backspace, new(-50, 30)),
            ],
        };
        return cross;
    }

    /// <summary>The tab of the page that is open.</summary>
    public static SceneObject Tab(string term, float left) => new(term)
    {
        Rect = UIRect.Box(left, 84, 280, 84),
        Components = [new Image("hud-tab-on")],
        Children = [new("Name") { Rect = UIRect.Fill(34, 20, 34, 12), Components = [new Label { Term = term, Style = TextStyles.CardName with { Size = 34 } }] }],
    };
}
