namespace Game;

/// <summary>A button for keys and pad.</summary>
public sealed class FocusableButton : FocusableBase
{
    public required Button targetButton { get; init; }
    public IPointerHandler? buttonPointerHandler { get; init; }

    protected override Selectable? selectableItem => targetButton;

    public override void OnClick()
    {
        if (!targetButton.Object.ActiveInTree || !targetButton.CanInteract) return;
        targetButton.Click();
        if (buttonPointerHandler.Exists) Pointer.Raise(PointerAction.Click, buttonPointerHandler);
    }
}
