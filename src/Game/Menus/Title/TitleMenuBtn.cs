/*
 * Turns a ready button into a menu line that answers pointer and focus alike. Make hangs the line,
 * its slide and a hidden arrow onto the button; OnStart registers the line with the
 * UIFocusManager. A pointer that enters only asks for the focus, and the look changes in
 * OnFocusEnter and OnFocusExit, so both ways of choosing show the same.
 */
namespace Game;

/// <summary>A line of the main menu. A brush arrow flies to the one that has the focus.</summary>
public sealed class TitleMenuBtn : FocusableBase
{
    private const float ArrowWay = 20;

    private static readonly Vector2 arrowPlace = new(-104, 0);

    public required Image titleMenuArrowImg { get; init; }
    public required Button titleMenuBtn { get; init; }
    public float titleMenuDurationTime { get; init; } = 0.3f;

    protected override Selectable? selectableItem => titleMenuBtn;

    public static SceneObject Make(Button button, bool isDefault, Action onClick)
    {
        var arrow = new Image("shot-arrow") { KeepsShape = true, Color = Color.White.WithAlpha(0) };
        var line = new TitleMenuBtn { titleMenuBtn = button, titleMenuArrowImg = arrow };
        line.SetDefaultFocus(isDefault);
        button.Object.Add(line);
        button.Object.Add(new CanvasGroup());
        button.Object.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = isDefault ? 0.3f : 0.36f });
        button.Object.Add(new SceneObject("Arrow") { Rect = new() { Anchor = Anchors.Left, AnchoredPosition = arrowPlace, SizeBeyondAnchors = new(178, 44) }, Components = [arrow] });
        // OnClick presses this same button, so the sound and the action need to be set only here.
        button.Clicked = () =>
        {
            AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap, 0.5f);
            onClick();
        };
        return button.Object;
    }

    public override void OnFocusEnter()
    {
        if (AudioController.InitCheck) AudioController.PlayUISound(AudioController.Sounds.uiPencilTap, 0.5f);
        // Each flight starts anew from -124 and ends at -104, even if an earlier one was cut
        // short; OutBack carries it a little past the end before it settles.
        titleMenuArrowImg.Object.Rect!.AnchoredPosition = arrowPlace - new Vector2(ArrowWay, 0);
        titleMenuArrowImg.Object.Rect!.MoveTo(arrowPlace, titleMenuDurationTime).Ease(Ease.OutBack).OnRealTime();
        Show(1.1f, arrow: 1);
    }

    public override void OnFocusExit() => Show(1, arrow: 0);
    public override void OnClick() => titleMenuBtn.Click();

    protected override void OnStart()
    {
        UIFocusManager.Instance?.Register(this);
        // The line has to be known to the manager before it asks for the focus. Without a manager
        // both calls do nothing.
        if (IsDefaultFocus) UIFocusManager.Instance?.RequestFocus(this);
    }

    protected override void OnPointerEnter(PointerEvent e)
    {
        // A line that already has the focus does not ask again, which could repeat the sound and
        // the arrow's flight.
        if (UIFocusManager.Instance is { } focus && focus.CurrentFocus != this) focus.RequestFocus(this);
    }

    private void Show(float scale, float arrow)
    {
        // Real time keeps the menu moving whatever the speed of the game's clock.
        Object.ScaleTo(scale, titleMenuDurationTime).OnRealTime();
        titleMenuArrowImg.FadeTo(arrow, titleMenuDurationTime).OnRealTime();
    }
}
