/*
 * Builds the main menu and sends each press on its way: to the slots or the tale, to the settings,
 * out of the game, or to the sheet of credits. Make creates the lines and the panel first, hooks
 * the handlers to them, and only then hangs it all into an inactive scene object. The three lines
 * share one arrow, which starts at the start line and comes back to it with each RefreshFocus.
 * While the panel is enabled it listens for a change of language and redraws the lettering.
 */
namespace Game;

/// <summary>The main menu under the game's name.</summary>
public sealed class TitlePanelManager : TitlePanel
{
    /// <summary>The game's name, carved.</summary>
    public required FigureSprite Lettering { get; init; }
    public required TitleMenuBtn StartBtn { get; init; }
    public required Button CreditsBtn { get; init; }
    public required Button IntroBtn { get; init; }

    /// <summary>The drawing of the game's name. Two languages write it in letters of their own.</summary>
    public static string GameName => Texts.Language is "ko" or "ja" ? $"title-{Texts.Language}" : "title";

    public override float Shade => 0;

    public static TitlePanelManager Make(PaperNote credits)
    {
        var (lettering, hand, tale, arrow) = (new FigureSprite("title"), new Button { OnClick = credits.Open }, new Button(), new Image("shot-arrow") { KeepsShape = true });
        // The delays grow by 0.06 seconds from line to line, so the three come in one after the
        // other from the top down.
        var start = TitleMenuBtn.Make(WordButton.Red("Title/Menu_Start", Line(652, 112), letters: 40), arrow, delay: 0.1f);
        var settings = TitleMenuBtn.Make(WordButton.Quiet("Title/Menu_Settings", Line(782, 100), letters: 36), arrow, delay: 0.16f);
        var quit = TitleMenuBtn.Make(WordButton.Quiet("Title/Menu_Quit", Line(896, 100), letters: 36), arrow, delay: 0.22f);
        start.SetDefaultFocus(true);
        // The arrow needs a scene object and a parent before TakeArrow can move it from line to
        // line.
        start.Object.Add(new SceneObject("Arrow") { Rect = new() { Anchor = Anchors.Left, SizeBeyondAnchors = new(178, 44) }, Components = [arrow] });
        var panel = new TitlePanelManager { Lettering = lettering, StartBtn = start, CreditsBtn = hand, IntroBtn = tale };
        // The lambda asks the panel for its Title only when pressed, not while the menu is still
        // being built.
        tale.Clicked = () => panel.Title.OpenIntroPanel();
        // Added with += because TitleMenuBtn.Make has already put the tap sound into Clicked; a
        // plain assignment would silence the line.
        start.titleMenuBtn.Clicked += panel.OnClickStart;
        settings.titleMenuBtn.Clicked += GameSettingManager.instance.OpenSettingDirect;
        quit.titleMenuBtn.Clicked += OnClickQuit;
        _ = new SceneObject("Menu")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children =
            [
                new("Lettering") { Rect = new() { AnchoredPosition = new(354, 200) }, LocalScale = new(0.96f), Components = [lettering, new Animator()] },
                start.Object,
                settings.Object,
                quit.Object,
                Icon("Credits", "hud-credits", 84, hand, "Discord", eControllerKey.LeftSoulder, eKeyboardKey.D),
                Icon("Tale", "hud-intro", 188, tale, "Intro", eControllerKey.RightSoulder, eKeyboardKey.I),
                new("Version")
                {
                    Rect = UIRect.Box(1680, 1026, 200, 32, Anchors.BottomRight),
                    Components = [new Label("ver " + GameVersion.Text) { Style = TextStyles.OnLacquer with { Size = 20 }, Align = TextAlign.Right }],
                },
            ],
        };
        return panel;
    }

    public override void RefreshFocus()
    {
        // Light lets the arrow fly only to a line that does not have it yet. Here TakeArrow is
        // called directly, so the arrow flies in anew even if it already hangs on the start line.
        StartBtn.TakeArrow();
        base.RefreshFocus();
    }

    protected override void OnStart() => Lettering.Object.Get<Animator>()!.SetTrigger("Appear");

    protected override void OnEnable()
    {
        Texts.LanguageChanged += ApplyTitlePanel;
        // The language may have changed while the panel was disabled and not listening, so the
        // drawing is set at once as well.
        ApplyTitlePanel();
    }

    protected override void OnDisable() => Texts.LanguageChanged -= ApplyTitlePanel;

    private void ApplyTitlePanel() => Lettering.Drawing = GameName;

    private void OnClickStart()
    {
        // As long as the tale has not been seen, start leads to it and not to the slots; at its
        // end IntroPanelManager tries to begin the first run.
        if (!GameDataManager.instance.Saves.Shared.isViewIntro)
        {
            Title.OpenIntroPanel();
            return;
        }
        Log.Info("게임 시작");
        Title.OpenPanel(Title.slotPanelManager);
    }

    private static void OnClickQuit()
    {
        Log.Info("게임 종료");
        GameSettingManager.instance.settingManager.settingMenu.Exits.Quit();
    }

    /// <summary>
    /// The lines share their left edge and width and differ only in top and height. Start reaches
    /// from 652 to 764, so settings at 782 leaves a gap of 18.
    /// </summary>
    private static UIRect Line(float top, float height) => UIRect.Box(1330, top, 420, height, Anchors.BottomRight);

    /// <param name="middle">Its distance from the left edge.</param>
    /// <param name="subject">The end of the terms that explain it.</param>
    private static SceneObject Icon(string name, string picture, float middle, Button button, string subject, eControllerKey pad, eKeyboardKey key)
    {
        // The box is 76 wide, so taking 38 from the middle centres it: 84 gives a left edge of 46.
        // The subject "Intro" leads to the terms InfoDesc/Title_Intro and InfoDesc/Desc_Intro.
        var handler = new DescriptionHandler { IsOnlyForKeys = true };
        handler.Explain($"InfoDesc/Title_{subject}", $"InfoDesc/Desc_{subject}");
        return new(name)
        {
            Rect = UIRect.Box(middle - 38, 958, 76, 76, Anchors.BottomLeft),
            Components =
            [
                new Image(picture), button, handler, new HoverTooltip(), new FocusableButton(), new UIButtonAnimation(),
                new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = 0.2f },
            ],
            Children = [ShortcutIcon.Make(pad, key, new(0, 64))],
        };
    }
}
