namespace Game;

/// <summary>A slider for keys and pad; a click mutes it.</summary>
public sealed class FocusableSlider : FocusableBase
{
    /// <summary>What a muted slider goes back to.</summary>
    private float tempVolume = 1;

    public required Slider TargetSlider { get; init; }

    protected override Selectable? selectableItem => TargetSlider;

    public override void OnClick()
    {
        if (TargetSlider.Value == 0) TargetSlider.Value = tempVolume;
        else (tempVolume, TargetSlider.Value) = (TargetSlider.Value, 0);
    }
}
