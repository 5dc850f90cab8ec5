namespace Game;

/// <summary>Lets keys and pad lead through a scene with a strip: arrows among what the scene is for, the shoulders to what the strip tells and to its buttons.</summary>
public abstract class ScreenFocusInputBase : UIFocusInputBase
{
    protected static UIFocusManager Focus => UIFocusManager.Instance!;

    protected override void Move(Vector2 direction) => Focus.MoveFocus(direction);

    protected override void OnSouthButtonEnter() => ClickFocus();
    protected override void OnEnterKeyEnter() => ClickFocus();
    protected override void OnSpaceKeyEnter() => OnSouthButtonEnter();

    protected override void OnLeftShoulderEnter() => Focus.ShowSubRegister();
    protected override void OnQKeyEnter() => OnLeftShoulderEnter();
    protected override void OnRightShoulderEnter() => Focus.ShowMenuRegister();
    protected override void OnEKeyEnter() => OnRightShoulderEnter();

    protected static void ClickFocus() => Focus.CurrentFocus.Alive()?.OnClick();
}
