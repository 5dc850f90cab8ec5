namespace Game;

/// <summary>Lets keys and pad use the slider on its line; a click mutes it.</summary>
public sealed class FocusableSlider : FocusableBase
{
    /// <summary>What a muted slider goes back to.</summary>
    private float tempVolume = 1;

    public Slider TargetSlider => Object.GetInChildren<Slider>()!;

    protected override Selectable? selectableItem => TargetSlider;

    public override void OnClick()
    {
        if (TargetSlider.Value == 0) TargetSlider.Value = tempVolume;
        else (tempVolume, TargetSlider.Value) = (TargetSlider.Value, 0);
    }
}
