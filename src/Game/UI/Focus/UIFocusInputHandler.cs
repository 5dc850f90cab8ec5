/*
 * Moves the focus of the scene's UIFocusManager, clicks what has it, and clicks the cancel button
 * on the way back.
 */
namespace Game;

/// <summary>Lets keys and pad lead through the title.</summary>
public sealed class UIFocusInputHandler : UIFocusInputBase
{
    protected override void OnSouthButtonEnter() => CurrentFocus?.OnClick();
    protected override void OnEastButtonEnter() => GoBack();

    protected override void OnEnterKeyEnter() => CurrentFocus?.OnClick();
    protected override void OnSpaceKeyEnter() => CurrentFocus?.OnClick();
    protected override void OnBackspaceKeyEnter() => GoBack();

    protected override void Move(Vector2 direction) => UIFocusManager.Instance?.MoveFocus(direction);

    private static void GoBack()
    {
        // A missing manager, a button never set and a hidden one all fail the pattern, and nothing
        // happens.
        if (UIFocusManager.Instance?.DefaultCancelBtn is { Object.ActiveInTree: true } back) back.Click();
    }
}
