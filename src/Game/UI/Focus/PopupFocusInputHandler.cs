namespace Game;

/// <summary>Reads keys and pad for the open popup, also while the game stands still.</summary>
public sealed class PopupFocusInputHandler : Component
{
    protected override void OnUpdate()
    {
        var game = GameDataManager.instance;
        var (popup, pad, keys) = (game.PopupFocusManager, game.KeyManager, game.KeyboardManager);
        if (!popup.isOpenPopup) return;

        if (pad.OnClickEastButton() || keys.OnClickBackspace() || keys.OnClickEsc()) popup.DefaultCancelBtn?.OnClick();
        if (game.Controls.IsPointerLeading)
        {
            game.Controls.IsPointerLeading = game.Controls.Device == eInputDevice.Mouse;
            return; // the first press after the mouse only brings back the focus
        }

        if (pad.OnClickLeftArrow() || keys.OnClickLeftArrow()) popup.MoveFocus(-Vector2.UnitX);
        else if (pad.OnClickRightArrow() || keys.OnClickRightArrow()) popup.MoveFocus(Vector2.UnitX);
        else if (pad.OnClickUpArrow() || keys.OnClickUpArrow()) popup.MoveFocus(Vector2.UnitY);
        else if (pad.OnClickDownArrow() || keys.OnClickDownArrow()) popup.MoveFocus(-Vector2.UnitY);
        if (pad.OnClickSouthButton() || keys.OnClickEnter() || keys.OnClickSpace()) popup.CurrentFocus?.OnClick();
        if (pad.OnClickLeftShoulderButton() || keys.OnClickD()) popup.LeftShoulderBtn?.Click();
        if (pad.OnClickRightShoulderButton() || keys.OnClickS()) popup.RightShoulderBtn?.Click();
    }
}
