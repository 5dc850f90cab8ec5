namespace Game;

/// <summary>Lets keys and pad use the slider on its line; a click turns the bell beside it.</summary>
public sealed class FocusableSlider : FocusableBase
{
    public Slider TargetSlider => Object.GetInChildren<Slider>()!;

    protected override Selectable? selectableItem => TargetSlider;

    public override void OnClick()
    {
        var bell = Object.GetInChildren<Toggle>()!;
        bell.IsOn = !bell.IsOn;
    }
}
