namespace Game;

/// <summary>A toggle for keys and pad.</summary>
public sealed class FocusableToggle : FocusableBase
{
    public required Toggle targetToggle { get; init; }

    protected override Selectable? selectableItem => targetToggle;

    public override void OnClick()
    {
        if (targetToggle.CanInteract) targetToggle.IsOn = !targetToggle.IsOn;
    }
}
