namespace Game;

/// <summary>The title: Wren on the roof of the school, the lettering, and the way into the game.</summary>
public static class TitleScreen
{
    /// <summary>Has to be there when the title appears; buttons and wards follow a moment later.</summary>
    public static readonly string[] Pictures = ["title", "bg-title/sky", "pupil-wren/body"];

    public static IEnumerable<SceneObject> Build()
    {
        var (lettering, people) = (Lettering(), People());
        var menu = new SceneObject("Menu") { Rect = UIRect.Fill(), Children = [lettering] };
        var start = TitleMenuBtn.Make(WordButton.Red("Title/Menu_Start", Line(652, 112), letters: 40));
        var quit = TitleMenuBtn.Make(WordButton.Quiet("Title/Menu_Quit", Line(788, 100), letters: 36));
        var title = new TitleManager { Lettering = lettering.Get<Animator>()!, Menu = menu, People = people, Pupils = Bridge.ChoosePupil(out var back) };
        start.Clicked += title.ChoosePupil;
        quit.Clicked += Session.Current.Quit;
        back.Clicked += title.ShowMenu;
        var focus = new UIFocusManager { SceneType = eSceneType.Title };
        focus.SetDefaultCancel(back);
        menu.Add(start.Object);
        menu.Add(quit.Object);

        yield return new("Camera") { Components = [new Camera { Background = Color.Hex("#10183a") }] };
        yield return new("Focus") { Components = [focus, new UIFocusInputHandler()] };
        yield return new("Title")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Camera), title],
            Children =
            [
                new("Picture")
                {
                    Rect = new() { SizeBeyondAnchors = new(1920, 1080) },
                    Components = [new CoversWindow()],
                    Children = [new("School") { Rect = new(), Components = [new FigureSprite("bg-title"), new Animator()] }, people],
                },
                menu,
                title.Pupils,
                new("Version") { Rect = UIRect.Box(1680, 1026, 200, 32, Anchors.BottomRight), Components = [new Label("ver " + GameVersion.Text) { Style = TextStyles.OnLacquer with { Size = 20 }, Align = TextAlign.Right }] },
                new("Not saved")
                {
                    Active = Store.Fault is not null,
                    Rect = UIRect.Box(40, 1026, 1200, 32, Anchors.BottomLeft),
                    Components = [new Label { Term = "Title/Not_Saved", Style = TextStyles.OnLacquer, Align = TextAlign.Left }],
                },
            ],
        };
    }

    private static SceneObject Lettering() => new("Lettering")
    {
        Rect = new() { AnchoredPosition = new(354, 200) },
        LocalScale = new(0.96f),
        Components = [new FigureSprite("title"), new Animator()],
    };

    /// <summary>Wren, and the wards she is after.</summary>
    private static SceneObject People() => new("People")
    {
        Rect = UIRect.Fill(),
        Children =
        [
            Ward("ward-common", "sym-11012", 717, 192, -12, 4.1f),
            Ward("ward-basic", "sym-10001", 96, 642, -120, 4.9f),
            Ward("ward-curse", "sym-18001", 981, 735, 8, 3.7f),
            new("Wren") { Rect = new() { AnchoredPosition = new(-490, -300) }, LocalScale = new(2.46f), Components = [new FigureSprite("pupil-wren") { Clip = "title" }, new Animator()] },
        ],
    };

    /// <summary>A ward that drifts in the air.</summary>
    /// <param name="seconds">The time of one swing.</param>
    private static SceneObject Ward(string paper, string sign, float x, float y, float angle, float seconds)
    {
        var ground = Assets.Picture(paper);
        return new("Ward")
        {
            Rect = UIRect.At(x - 960, 540 - y, 130, 169),
            LocalRotation = angle,
            Components = [new Image(ground), new Drift { Seconds = seconds }],
            Children = [new("Sign") { Rect = UIRect.Fill(), Components = [new Image(Assets.Picture(sign).On(ground))] }],
        };
    }

    private static UIRect Line(float top, float height) => UIRect.Box(1330, top, 420, height, Anchors.BottomRight);
}
