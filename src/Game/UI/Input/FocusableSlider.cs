namespace Game;

/// <summary>A slider for keys and pad; a click mutes it.</summary>
public sealed class FocusableSlider : FocusableBase
{
    public required Slider TargetSlider { get; init; }

    protected override Selectable? selectableItem => TargetSlider;

    public override void OnClick() => throw new NotImplementedException();
}
