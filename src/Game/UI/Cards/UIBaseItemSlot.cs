namespace Game;

/// <summary>A card that can be chosen.</summary>
public abstract class UIBaseItemSlot : Component
{
    private Tween? outlineFade;

    public required Image iconImge { get; init; }
    public required Label nameText { get; init; }
    public required Label descText { get; init; }
    public required Toggle Toggle { get; init; }

    /// <summary>Explains the words of the text.</summary>
    public required DescriptionHandler descHandler { get; init; }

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
        outlineFade?.Kill();
        selectedOutlineImage?.Color = selectedOutlineImage.Color.WithAlpha(Toggle.IsOn ? 1 : 0);
    }

    protected override void OnDisable() => Toggle.Changed -= SetSelected;
}
