namespace Game;

/// <summary>Lets keys and pad use the toggle beside it.</summary>
public sealed class FocusableToggle : FocusableBase
{
    public Toggle targetToggle => Object.Get<Toggle>()!;

    protected override Selectable? selectableItem => targetToggle;

    public override void OnClick()
    {
        if (targetToggle.CanInteract) targetToggle.IsOn = !targetToggle.IsOn;
    }
}
