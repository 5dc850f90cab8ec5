/*
 * Leads keys and pad through a popup for as long as a PopupFocusManager is at the top of
 * FocusOrder.Current. Otherwise Manager is null, ReturnCheck of the base class answers true and no
 * press gets here.
 */
namespace Game;

/// <summary>Reads keys and pad for the open popup.</summary>
public sealed class PopupFocusInputHandler : UIFocusInputBase
{
    protected override FocusManagerBase? Manager => Popup;

    /// <summary>
    /// Looked up anew at each use: a click may close the popup while other presses of the frame are
    /// still to come, hence the null checks.
    /// </summary>
    private static PopupFocusManager? Popup => FocusOrder.Current.Top as PopupFocusManager;

    protected override void Move(Vector2 direction) => Popup?.MoveFocus(direction);

    protected override void OnSouthButtonEnter() => CurrentFocus?.OnClick();
    protected override void OnEnterKeyEnter() => OnSouthButtonEnter();
    protected override void OnSpaceKeyEnter() => OnSouthButtonEnter();

    protected override void OnEastButtonEnter() => Popup?.DefaultCancelBtn?.OnClick();
    protected override void OnOptionButtonEnter() => OnEastButtonEnter();
    protected override void OnBackspaceKeyEnter() => OnEastButtonEnter();
    protected override void OnEscKeyEnter() => OnEastButtonEnter();

    protected override void OnLeftShoulderEnter() => Popup?.LeftShoulderBtn?.Click();
    protected override void OnDKeyEnter() => OnLeftShoulderEnter();
    protected override void OnRightShoulderEnter() => Popup?.RightShoulderBtn?.Click();
    protected override void OnSKeyEnter() => OnRightShoulderEnter();
}
