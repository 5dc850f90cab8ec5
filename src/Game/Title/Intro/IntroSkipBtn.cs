namespace Game;

/// <summary>
/// A press of the mouse button, wherever that is, of the space bar or of the pad's south button leads on. While it is held the gauge fills; full,
/// it acts once.
/// </summary>
public sealed class IntroSkipBtn : Component
{
    private const float holdTime = 2;

    /// <summary>Seconds in which those who let go too early can read what they have to do.</summary>
    private const float ReadTime = 2;

    /// <summary>Who presses no longer than that only wants to go on.</summary>
    private const float TapTime = 0.25f;

    private float holdProgress, shownUntil;
    private bool wasHeld = true; // what opened the tale leads to no further picture

    public required Image gaugeFill { get; init; }

    /// <summary>Tells those who want to skip that they have to hold.</summary>
    public required SceneObject gaugeTxt { get; init; }
    public required Action onPress { get; init; }
    public required Action onSkip { get; init; }

    private static bool IsHeld =>
        Input.PointerHeld || GameDataManager.instance.KeyManager.OnPressedSouthButton() || GameDataManager.instance.KeyboardManager.OnPressedSpace();

    public static SceneObject Make(Action onPress, Action onSkip)
    {
        var (tag, fill) = (WordButton.Edge("CommonUI/Btn_Skip", 60, isRight: true).Object, new Image("hud-slider-fill"));
        var gauge = new SceneObject("Gauge")
        {
            Rect = UIRect.Box(1564, 116, 320, 90, Anchors.TopRight),
            Children =
            [
                new("Stroke") { Rect = UIRect.Box(new(320, 90), -60, -40, 500, 160), Components = [new Image("hud-brush")] },
                new("Bar")
                {
                    Rect = UIRect.Box(new(320, 90), 110, -6, 210, 44),
                    Components = [new Image("hud-slider")],
                    Children = [new("Fill") { Rect = UIRect.Fill(), Components = [fill] }],
                },
                new("Hint") { Rect = UIRect.Box(new(320, 90), 0, 40, 320, 40), Components = [new Label { Term = "Intro/Hold_To_Skip", Style = TextStyles.Caption with { Edge = TextStyles.Ink }, Align = TextAlign.Right }] },
            ],
        };
        tag.Add(ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(-45, 0), mouse: "hud-mouse-hold", anchor: Anchors.Left));
        tag.Add(new IntroSkipBtn { gaugeFill = fill, gaugeTxt = gauge, onPress = onPress, onSkip = onSkip });
        return new("Skip") { Rect = UIRect.Fill(), Children = [tag, gauge] };
    }

    protected override void OnEnable() => Show();

    protected override void OnUpdate()
    {
        if (IsHeld && (holdProgress > TapTime || Pointer.Hovered?.IsWithin(Object) == true)) shownUntil = Time.RealNow + ReadTime;
        if (IsHeld && !wasHeld) onPress();
        wasHeld = IsHeld;
        holdProgress = IsHeld ? holdProgress + Time.RealDelta : Math.Max(0, holdProgress - holdTime * Time.RealDelta);
        Show();
        if (holdProgress < holdTime) return;
        Enabled = false;
        gaugeTxt.Active = false;
        onSkip();
    }

    private void Show()
    {
        gaugeFill.Fill = holdProgress / holdTime;
        gaugeTxt.Active = Time.RealNow < shownUntil;
    }
}
