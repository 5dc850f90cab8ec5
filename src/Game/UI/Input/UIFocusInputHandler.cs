/*
 * Turns presses of pad buttons and keys into moves of the focus, clicks and steps back. Both
 * devices end in the same calls: Move, OnClick of the current focus, or GoBack. Up counts as
 * positive Y, and without a manager or a focus a press does nothing.
 */
namespace Game;

/// <summary>Lets keys and pad lead through the title.</summary>
public sealed class UIFocusInputHandler : UIFocusInputBase
{
    protected override void OnUpButtonEnter() => Move(Vector2.UnitY);
    protected override void OnDownButtonEnter() => Move(-Vector2.UnitY);
    protected override void OnLeftButtonEnter() => Move(-Vector2.UnitX);
    protected override void OnRightButtonEnter() => Move(Vector2.UnitX);
    protected override void OnSouthButtonEnter() => CurrentFocus?.OnClick();
    protected override void OnEastButtonEnter() => GoBack();

    protected override void OnUpKeyEnter() => Move(Vector2.UnitY);
    protected override void OnDownKeyEnter() => Move(-Vector2.UnitY);
    protected override void OnLeftKeyEnter() => Move(-Vector2.UnitX);
    protected override void OnRightKeyEnter() => Move(Vector2.UnitX);
    protected override void OnEnterKeyEnter() => CurrentFocus?.OnClick();
    protected override void OnSpaceKeyEnter() => CurrentFocus?.OnClick();
    protected override void OnBackspaceKeyEnter() => GoBack();

    private static void Move(Vector2 direction) => UIFocusManager.Instance?.MoveFocus(direction);

    private static void GoBack()
    {
        // The pattern also fails on a missing manager or button, so a cancel button that is hidden
        // in the tree is not clicked.
        if (UIFocusManager.Instance?.DefaultCancelBtn is { Object.ActiveInTree: true } back) back.Click();
    }
}
