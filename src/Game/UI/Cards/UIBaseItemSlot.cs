namespace Game;

/// <summary>A card that can be chosen.</summary>
public abstract class UIBaseItemSlot : Component
{
    private const float tweenDuration = 0.2f;

    private const float HoverTime = 0.3f;

    private Tween? outlineFade;

    public required Image iconImge { get; init; }
    public required Label nameText { get; init; }
    public required Label descText { get; init; }
    public required Toggle Toggle { get; init; }

    /// <summary>Explains the words of the text.</summary>
    public required DescriptionHandler descHandler { get; init; }

    /// <summary>The frame of a chosen card.</summary>
    public Image? selectedOutlineImage { get; init; }

    /// <summary>How much it grows under the pointer.</summary>
    public float HoverScale { get; set; } = 1.1f;

    public void SetSelected(bool isSelected)
    {
        outlineFade?.Kill();
        outlineFade = selectedOutlineImage?.FadeTo(isSelected ? 1 : 0, tweenDuration);
    }

    protected override void OnEnable()
    {
        Toggle.Changed += SetSelected;
        outlineFade?.Kill();
        selectedOutlineImage?.Color = selectedOutlineImage.Color.WithAlpha(Toggle.IsOn ? 1 : 0);
    }

    protected override void OnDisable() => Toggle.Changed -= SetSelected;

    protected override void OnPointerEnter(PointerEvent e) => Grow(HoverScale);
    protected override void OnPointerExit(PointerEvent e) => Grow(1);

    /// <summary>Leans towards whoever may choose it.</summary>
    private void Grow(float scale)
    {
        if (Toggle.IsInteractable) Object.ScaleTo(scale, HoverTime).Ease(Ease.OutBack);
    }
}
