namespace Game;

/// <summary>Lets keys and pad use the toggle beside it.</summary>
public sealed class FocusableToggle : FocusableBase
{
    public Toggle targetToggle => Object.Get<Toggle>()!;

    protected override Selectable? selectableItem => targetToggle;

    /// <summary>What a press means on the one that is chosen already, and stays so.</summary>
    public Action? ClickedAgain { get; set; }

    public override void OnClick()
    {
        if (targetToggle is { IsOn: true, Group.MayBeAllOff: false }) ClickedAgain?.Invoke();
        else if (targetToggle.CanInteract) targetToggle.IsOn = !targetToggle.IsOn;
    }
}
