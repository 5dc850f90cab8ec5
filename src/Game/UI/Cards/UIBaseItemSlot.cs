namespace Game;

/// <summary>A card that can be chosen.</summary>
public abstract class UIBaseItemSlot : Component
{
    private Tween? outlineFade;

    public required Image bgImg { get; init; }
    public required Image iconImge { get; init; }
    public required Image lineImg { get; init; }
    public required Label nameText { get; init; }
    public required Label descText { get; init; }
    public required Toggle Toggle { get; init; }

    /// <summary>The frame of a chosen card.</summary>
    public Image? selectedOutlineImage { get; init; }
    public float tweenDuration { get; init; } = 0.2f;

    public void SetSelected(bool isSelected)
    {
        outlineFade?.Kill();
        outlineFade = selectedOutlineImage?.FadeTo(isSelected ? 1 : 0, tweenDuration);
    }

    protected override void OnEnable()
    {
        Toggle.Changed += SetSelected;
        ShowOutline(Toggle.IsOn ? 1 : 0);
    }

    protected override void OnDisable() => Toggle.Changed -= SetSelected;

    protected void ShowOutline(float alpha)
    {
        outlineFade?.Kill();
        selectedOutlineImage?.Color = selectedOutlineImage.Color.WithAlpha(alpha);
    }
}
