namespace Game;

/// <summary>Painting a ward by hand: the player has fifteen seconds to fill a sign with ink, and not the paper around it.</summary>
public sealed class PaintingGame : Component
{
    private const float TimeLimit = 15, LastSeconds = 3;

    /// <summary>How long the finished ward is looked at.</summary>
    private const float Verdict = 1.1f;

    private float left = TimeLimit;
    private int tenths;
    private bool isEnough;

    public required InkSheet Sheet { get; init; }
    public required InkBrush Brush { get; init; }

    /// <summary>The paper, the sign and, last, the ink.</summary>
    public required Image[] Layers { get; init; }
    public required Image Veil { get; init; }
    public required SlideInUI Entrance { get; init; }

    /// <summary>What is below the paper: the time, and what there is to do.</summary>
    public required CanvasGroup Pace { get; init; }
    public required Image TimeBar { get; init; }
    public required Label TimeText { get; init; }

    /// <summary>Whether the ward works: nothing until the time is over. The player sees it a little later.</summary>
    public bool? Result { get; private set; }

    /// <param name="sign">The drawing to fill.</param>
    public static PaintingGame Make(string sign)
    {
        var sheet = new InkSheet(sign);
        var (paper, pattern, ink) = (new Image("hud-panel-paper"), new Image(sign), new Image(new Picture(sheet.Ink, new(0.5f))));
        var bar = new Image("hud-slider-fill");
        var seconds = new Label { Style = TextStyles.Figure with { Size = 44 }, Wraps = false };
        var entrance = new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 120, duration = 0.45f, turn = -3 };
        var tool = Assets.Picture("hud-cursor");
        var brush = new InkBrush
        {
            Sheet = sheet,
            Picture = new("Brush") { Rect = new() { Pivot = tool.Pivot, SizeBeyondAnchors = tool.Size * 1.3f }, Components = [new Image(tool)] },
        };
        var (pace, veil) = (new CanvasGroup(), new Image { Color = Color.Hex("#1d1740b8") });
        var game = new PaintingGame
        {
            Sheet = sheet, Brush = brush, Layers = [paper, pattern, ink], Veil = veil, Entrance = entrance,
            Pace = pace, TimeBar = bar, TimeText = seconds,
        };
        _ = new SceneObject("Painting")
        {
            Rect = UIRect.Fill(),
            Components = [game],
            Children =
            [
                new("Dark") { Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0), Components = [veil, brush] },
                new("Sheet")
                {
                    Rect = UIRect.Box(570, 94, 780, 780),
                    Components = [paper, entrance],
                    Children =
                    [
                        new("Sign") { Rect = UIRect.Fill(22), Components = [pattern] },
                        new("Ink") { Rect = UIRect.Fill(22), Components = [ink], Children = [brush.Picture] },
                    ],
                },
                new("Pace")
                {
                    Rect = UIRect.Box(360, 902, 1200, 132),
                    Components = [pace],
                    Children =
                    [
                        new("Incense") { Rect = UIRect.At(-330, 27, 66, 66), Components = [new Image("sym-cooldown")] },
                        new("Groove") { Rect = UIRect.At(-43, 27, 484, 56), Components = [new Image("hud-slider")] },
                        new("Left") { Rect = UIRect.At(-43, 27, 484, 56), Components = [bar] },
                        new("Seconds") { Rect = UIRect.At(290, 27, 120, 60), Components = [seconds] },
                        ShortcutIcon.Make(eControllerKey.LeftStickButton, eKeyboardKey.Arrow, new(400, 27), CanPaint),
                        ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(490, 27), CanPaint),
                        new("Hint")
                        {
                            Rect = UIRect.At(0, -41, 1200, 50),
                            Components = [new Label { Term = "CommonUI/Painting_Hint", Style = TextStyles.Caption with { Size = 28 } }],
                        },
                    ],
                },
            ],
        };
        return game;

        bool CanPaint() => brush.IsInHand && FocusOrder.Current.Top is UIFocusManager;
    }

    protected override void OnStart() => Start(Play());

    /// <summary>Nobody paints from another window, or with a pad that is gone.</summary>
    protected override void OnUpdate()
    {
        if (Input.IsCancelled || Input is { LastDevice: InputDevice.Pad, Pad: PadKind.None }) GameSettingManager.instance.OpenSettingMenu();
    }

    private Steps Play()
    {
        using var pace = Time.Claim(TimeRank.Painting, 1, this);
        KeepScreensAway(true);
        AudioController.PlaySound(new("messageOpen"));
        ShowTime();
        yield return Wait.Seconds(Entrance.duration);
        Brush.IsInHand = true;
        while (left > 0)
        {
            yield return Wait.Frame;
            var before = left;
            left = Math.Max(left - Time.Delta, 0);
            ShowTime();
            if (left < LastSeconds && MathF.Ceiling(left) < MathF.Ceiling(before)) Warn();
            ShowProgress();
        }
        Brush.IsInHand = false;
        yield return Wait.Frame; // for the end of the last stroke
        Result = Sheet.IsRight;
        Log.Info($"성공률: {100 * Sheet.Filled}%, 오답률: {100 * Sheet.Spilled}%");
        yield return Wait.Seconds(0.25f);
        Judge(Result.Value);
        yield return Wait.Seconds(Verdict);
        Entrance.Leave();
        Veil.FadeTo(0, Entrance.duration / 2);
        yield return Wait.Seconds(Entrance.duration / 2);
        KeepScreensAway(false);
        Object.Destroy();
    }

    /// <summary>The keys that paint press nothing else meanwhile, and no list costs the player time.</summary>
    private static void KeepScreensAway(bool isPainting)
    {
        UIFocusManager.Instance?.IsBusy = isPainting;
        Scenes.FindFirst<BIP_RightManager>()?.AllowsScreens = !isPainting;
    }

    /// <summary>A good ward shines and is carried away, a bad one burns.</summary>
    private void Judge(bool isRight)
    {
        AudioController.PlaySound(new(isRight ? "good" : "bad"));
        Pace.FadeTo(0, 0.2f);
        foreach (var layer in Layers)
        {
            if (isRight) layer.Flash(TextStyles.PaleGold, Verdict);
            else layer.DissolveTo(1, layer == Layers[0] ? Verdict - 0.2f : 0.5f).Delay(0.2f); // ink burns before its paper
        }
    }

    private void Warn()
    {
        AudioController.PlaySound(new("count"));
        TimeText.Object.PunchScale(new(0.25f), 0.3f);
    }

    private void ShowTime() => (TimeText.Text, TimeBar.Fill) = (left.ToString("0.0", Texts.Numbers), left / TimeLimit);

    /// <summary>Each tenth of the sign sounds a step higher, and when the ward would hold, the ink lights up.</summary>
    private void ShowProgress()
    {
        if ((int)(Sheet.Filled * 10) > tenths) AudioController.PlaySound(AudioController.Sounds.getScroll[tenths++], 0.5f);
        if (isEnough || !Sheet.IsRight) return;
        isEnough = true;
        AudioController.PlaySound(AudioController.Sounds.deckUpgrade, 0.6f);
        Layers[^1].Flash(TextStyles.PaleGold.WithAlpha(0.7f), 0.7f);
    }
}
