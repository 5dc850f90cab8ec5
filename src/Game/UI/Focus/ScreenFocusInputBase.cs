namespace Game;

/// <summary>Lets keys and pad lead through a scene with a strip: arrows among what the scene is for, the shoulders to what the strip tells and to its buttons.</summary>
public abstract class ScreenFocusInputBase : UIFocusInputBase
{
    protected static UIFocusManager Focus => UIFocusManager.Instance!;

    /// <summary>What the strip tells has the focus, or its buttons.</summary>
    protected static bool IsPanelShown => Focus.CurrentFocusType is eUIFocusType.Sub or eUIFocusType.Menu;

    /// <summary>Who presses in vain, because the screen is not ready yet, may press again at once.</summary>
    protected override bool LeadsBack => IsPanelShown;

    /// <summary>Who presses twice to come back from a list, or from the strip, does not want to leave the screen too.</summary>
    protected override bool ReturnCheck() => base.ReturnCheck() || !IsPanelShown && FocusOrder.Current.IsJustBack && IsBackPressed;

    protected override void Move(Vector2 direction) => Focus.MoveFocus(direction);

    protected override void OnSouthButtonEnter() => ClickFocus();
    protected override void OnEnterKeyEnter() => ClickFocus();
    protected override void OnSpaceKeyEnter() => OnSouthButtonEnter();

    protected override void OnLeftShoulderEnter() => Focus.ShowSubRegister();
    protected override void OnQKeyEnter() => OnLeftShoulderEnter();
    protected override void OnRightShoulderEnter() => Focus.ShowMenuRegister();
    protected override void OnEKeyEnter() => OnRightShoulderEnter();

    protected override void OnEastButtonEnter()
    {
        if (IsPanelShown) Focus.SetDefaultMainFocus();
        else GoBack();
    }

    protected override void OnBackspaceKeyEnter() => OnEastButtonEnter();

    /// <summary>Leaves the screen, or whatever else the way back does there. Who only looked at the strip comes back from it first.</summary>
    protected virtual void GoBack() { }

    protected static void ClickFocus() => Focus.CurrentFocus.Alive()?.OnClick();
}
