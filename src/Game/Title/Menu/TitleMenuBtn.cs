namespace Game;

/// <summary>A line of the main menu. The brush arrow flies to the one that was looked at last, by pointer or by keys.</summary>
public sealed class TitleMenuBtn : FocusableBase
{
    private const float ArrowWay = 20, titleMenuDurationTime = 0.3f;

    private static readonly Vector2 arrowPlace = new(-104, 0);

    private bool isLit;

    public required Button titleMenuBtn { get; init; }

    /// <summary>The arrow of the whole menu.</summary>
    public required Image titleMenuArrowImg { get; init; }

    /// <summary>Makes a button a line of the menu.</summary>
    /// <param name="delay">Seconds until it comes in.</param>
    public static TitleMenuBtn Make(Button button, Image arrow, float delay)
    {
        button.Clicked = () => AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap, 0.5f);
        button.Object.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = delay });
        return button.Object.Add(new TitleMenuBtn { titleMenuBtn = button, titleMenuArrowImg = arrow });
    }

    /// <summary>Lets the arrow fly here.</summary>
    public void TakeArrow()
    {
        var arrow = titleMenuArrowImg.Object;
        Session.Current.Tweens.KillAllOf(arrow);
        arrow.SetParent(Object, keepPlace: false);
        arrow.Rect!.AnchoredPosition = arrowPlace - new Vector2(ArrowWay, 0);
        arrow.Rect!.MoveTo(arrowPlace, titleMenuDurationTime).Ease(Ease.OutBack);
    }

    public override void OnClick() => titleMenuBtn.Click();

    protected override void OnPointerEnter(PointerEvent e) => Light(true);
    protected override void OnPointerExit(PointerEvent e) => Light(false);

    protected override void OnDisable()
    {
        base.OnDisable();
        isLit = false;
    }

    private void Light(bool isOn)
    {
        if (isLit == isOn) return;
        isLit = isOn;
        Object.ScaleTo(isOn ? 1.1f : 1, titleMenuDurationTime);
        if (!isOn) return;
        AudioController.PlayUISound(AudioController.Sounds.uiPencilTap, 0.5f);
        if (titleMenuArrowImg.Object.Parent != Object) TakeArrow();
    }
}
