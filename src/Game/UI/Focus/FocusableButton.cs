namespace Game;

/// <summary>Lets keys and pad press the button on whose object it is, or below which.</summary>
public sealed class FocusableButton : FocusableBase
{
    public Button targetButton => Object.GetInParents<Button>()!;
    public IPointerHandler? buttonPointerHandler { get; init; }

    protected override Selectable? selectableItem => targetButton;

    public override void OnClick()
    {
        if (!targetButton.Object.ActiveInTree || !targetButton.CanInteract) return;
        targetButton.Click();
        if (buttonPointerHandler.Exists) Pointer.Raise(PointerAction.Click, buttonPointerHandler);
    }
}
