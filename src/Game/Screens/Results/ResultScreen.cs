/*
 * Assembles the whole result screen in code and returns the panel that runs it. Make first creates
 * the components, then hands them to the panel, and last hangs the same instances into the tree of
 * scene objects, so that what the panel moves is what is seen. The tree starts inactive, and the
 * entrances made by Rise and Slide wait to be called. RiseAfter makes the other kind, which starts
 * by itself after a delay and which the satchel uses.
 */
namespace Game;

/// <summary>The template of the end of a run. It covers whatever scene it lies in.</summary>
public static class ResultScreen
{
    public static UIBattleResultPanel Make()
    {
        var landscape = new SceneObject("Landscape") { Rect = new() { SizeBeyondAnchors = new(1920, 1080) }, Components = [new CoversWindow()] };
        // Starts invisible, with landscape and shade both below it, so one alpha brings them in
        // together.
        var backdrop = new CanvasGroup { Alpha = 0 };
        var (shade, heading, aura) = (new Image { Color = TextStyles.Night }, new Label { Style = TextStyles.Heading with { Size = 88 } }, new Image("fx-halo") { Glows = true });
        var (figure, cloud) = (new FigureSprite("pupil-wren"), new Image("scene-cloud"));
        var (scores, experience, newThings, newPupil) = (ScoreSheet.Make(), ExperienceBar.Make(), UnlockPage.Make(), UIBRPNCPanel.Make());
        var confirm = WordButton.Red("CommonUI/Btn_Confirm", UIRect.Box(800, 912, 320, 96, Anchors.Bottom), letters: 36);
        var (choose, again) = (WordButton.Edge("Battle/Result_Btn_Character", 960, 350), WordButton.Edge("Battle/Result_Btn_Replay", 960, 310, isRight: true));
        // Focus and hover effect are the same for these three. The shortcut icons follow
        // separately, as only the two edge buttons get one here.
        foreach (var button in new[] { confirm, choose, again })
        {
            button.Object.Add(new FocusableButton());
            button.Object.Add(new HoverEffectButton());
        }

        choose.Object.Add(ShortcutIcon.Make(eControllerKey.WestButton, eKeyboardKey.A, new(150, 44)));
        again.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.D, new(-130, 44)));

        // For the heading, the pupil and the aura, in this order. They need names because each
        // goes both to the panel and into the tree below; a second instance would leave the panel
        // moving nothing.
        var (rise, step, glow) = (Rise(100), Rise(83), Rise(97));
        var page = new CanvasGroup();
        // The panel comes before the tree, which takes both particle effects and the Hurry handler
        // from it. In Entrances the order counts: the first three share one type, so a swap would
        // compile and move the wrong piece. The other four are attached to their objects right
        // there by Add.
        var panel = new UIBattleResultPanel
        {
            Backdrop = backdrop, Landscape = landscape, Shade = shade, brpResultPanel = page, brpResultTxt = heading,
            brpResultAuraImg = aura, brpResultCharacterImg = figure, Cloud = cloud,
            brpResultClearEff = Falling("hud-star", "fx-petal"), brpResultFailEff = Falling("fx-scrap", "fx-petal"), Scores = scores, Experience = experience,
            brpResultConfirmBtn = confirm, brpResultSelectCharacterBtn = choose, brpResultReplayBtn = again, NewThings = newThings, brpNCPanel = newPupil,
            Entrances = (
                rise, step, glow, experience.Object.Add(Rise(60)), confirm.Object.Add(Rise(101)),
                choose.Object.Add(Slide(SlideDirection.LeftToRight, 471)), again.Object.Add(Slide(SlideDirection.RightToLeft, 471))),
        };
        // The order of the children is the order of the layers. The button over the whole window
        // stands behind the page, so a press beside the page's own buttons reaches Hurry, while
        // those buttons keep theirs. The new things and the new pupil come last, to lie over
        // everything else.
        _ = new SceneObject("Result")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay), panel],
            Children =
            [
                new("Backdrop") { Rect = UIRect.Fill(), Components = [backdrop], Children = [landscape, new("Shade") { Rect = UIRect.Fill(), Components = [shade] }] },
                new("Falling")
                {
                    Rect = UIRect.Fill(),
                    Children = [new("Won") { Rect = new(), Components = [panel.brpResultClearEff] }, new("Lost") { Rect = new(), Components = [panel.brpResultFailEff] }],
                },
                new("Anywhere") { Rect = UIRect.Fill(), Components = [new Button { OnClick = panel.Hurry }] },
                new("Page")
                {
                    Rect = UIRect.Fill(),
                    Components = [page],
                    Children =
                    [
                        new("Aura") { Rect = UIRect.Box(-30, 0, 880, 880), Components = [aura, glow] },
                        new("Pupil")
                        {
                            Rect = UIRect.Box(434, 737, 0, 0),
                            Components = [step],
                            Children =
                            [
                                new("Figure") { Rect = new(), LocalScale = new(2.02f), Components = [figure, new Animator()] },
                                new("Cloud") { Rect = UIRect.At(-16, -8, 620, 110), Components = [cloud] },
                            ],
                        },
                        new("Heading")
                        {
                            Rect = UIRect.Box(610, 26, 700, 155, Anchors.Top),
                            Components = [rise],
                            Children =
                            [
                                new("Stroke") { Rect = UIRect.Fill(), Components = [new Image("hud-brush")] },
                                new("Word") { Rect = UIRect.Fill(-200, 0, -200, 0), Components = [heading] },
                            ],
                        },
                        experience.Object, scores.Object, CollectedItems.Make(), confirm.Object, choose.Object, again.Object,
                    ],
                },
                newThings.Object, newPupil.Object,
            ],
        };
        // The root is still inactive and is reached through the panel's Object; whoever shows the
        // screen must activate it.
        return panel;
    }

    /// <summary>Comes from below, when it is called.</summary>
    internal static SlideInUI Rise(float way) => Slide(SlideDirection.BottomToTop, way);

    /// <summary>Comes from below, by itself.</summary>
    internal static SlideInUI RiseAfter(float delay) =>
        new() { direction = SlideDirection.BottomToTop, slideDistance = 50, duration = 0.5f, easeType = Ease.OutBack, delay = delay };

    /// <summary>
    /// With playOnEnable off, activating the screen does not start the slide, and the panel can
    /// choose the moment for each piece.
    /// </summary>
    private static SlideInUI Slide(SlideDirection direction, float way) =>
        new() { direction = direction, slideDistance = way, duration = 0.5f, easeType = Ease.OutBack, playOnEnable = false };

    /// <summary>
    /// Pieces start in a strip around y = 560, from 540 to 580, which is just above the upper edge
    /// of a stage 1080 high, and 2000 is wider than its 1920. So they drift in from outside instead
    /// of popping up in view. At 6 a second and 6 to 9 seconds of life, about 36 to 54 are in the
    /// air. The effect loops once started, but does not start by itself, as only one of the two
    /// suits an ending.
    /// </summary>
    private static Particles Falling(params string[] pictures) => new()
    {
        Pictures = [.. pictures.Select(Assets.Picture)], PlaysAtOnce = false, Loops = true, Rate = 6, Area = new(2000, 40),
        Center = new(0, 560), Direction = (250, 290), Speed = (60, 150), Sway = 50,
        Spin = (-80, 80), Life = (6, 9), Size = (14, 30),
    };
}
