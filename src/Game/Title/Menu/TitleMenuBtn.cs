namespace Game;

/// <summary>A line of the main menu. A brush arrow flies to the one that has the focus, by pointer or by keys.</summary>
public sealed class TitleMenuBtn : FocusableBase
{
    private const float ArrowWay = 20;

    private static readonly Vector2 arrowPlace = new(-104, 0);

    private bool hasFocus, isHovered;

    public required Image titleMenuArrowImg { get; init; }
    public required Button titleMenuBtn { get; init; }
    public float titleMenuDurationTime { get; init; } = 0.3f;

    /// <summary>Makes a button a line of the menu.</summary>
    /// <param name="delay">Seconds until it comes in.</param>
    public static TitleMenuBtn Make(Button button, Action action, float delay)
    {
        var arrow = new Image("shot-arrow") { KeepsShape = true, Color = Color.White.WithAlpha(0) };
        var line = button.Object;
        line.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = delay });
        line.Add(new SceneObject("Arrow") { Rect = new() { Anchor = Anchors.Left, AnchoredPosition = arrowPlace, SizeBeyondAnchors = new(178, 44) }, Components = [arrow] });
        button.Clicked = () => AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap, 0.5f);
        button.Clicked += action;
        return line.Add(new TitleMenuBtn { titleMenuBtn = button, titleMenuArrowImg = arrow });
    }

    public override void OnFocusEnter() => Light(isHovered, focus: true);
    public override void OnFocusExit() => Light(isHovered, focus: false);
    public override void OnClick() => titleMenuBtn.Click();

    protected override void OnPointerEnter(PointerEvent e) => Light(hover: true, hasFocus);
    protected override void OnPointerExit(PointerEvent e) => Light(hover: false, hasFocus);

    protected override void OnDisable()
    {
        base.OnDisable();
        hasFocus = isHovered = false;
        titleMenuArrowImg.Color = Color.White.WithAlpha(0);
    }

    private void Light(bool hover, bool focus)
    {
        var (was, isOn) = (hasFocus || isHovered, hover || focus);
        (isHovered, hasFocus) = (hover, focus);
        if (was == isOn) return;
        Object.ScaleTo(isOn ? 1.1f : 1, titleMenuDurationTime).OnRealTime();
        titleMenuArrowImg.FadeTo(isOn ? 1 : 0, titleMenuDurationTime).OnRealTime();
        if (!isOn) return;
        if (AudioController.InitCheck) AudioController.PlayUISound(AudioController.Sounds.uiPencilTap, 0.5f);
        titleMenuArrowImg.Object.Rect!.AnchoredPosition = arrowPlace - new Vector2(ArrowWay, 0);
        titleMenuArrowImg.Object.Rect!.MoveTo(arrowPlace, titleMenuDurationTime).Ease(Ease.OutBack).OnRealTime();
    }
}
