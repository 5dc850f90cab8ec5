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
        if (game.isMouseMode)
        {
            game.isMouseMode = game.LastUsedDevice == eInputDevice.Mouse;
            return; // the first press after the mouse only brings back the focus
        }

        if (pad.OnClickLeftArrow()) popup.MoveFocus(-Vector2.UnitX);
        else if (pad.OnClickRightArrow()) popup.MoveFocus(Vector2.UnitX);
        else if (pad.OnClickUpArrow()) popup.MoveFocus(Vector2.UnitY);
        else if (pad.OnClickDownArrow()) popup.MoveFocus(-Vector2.UnitY);
        if (pad.OnClickSouthButton()) popup.CurrentFocus?.OnClick();
        if (pad.OnClickLeftShoulderButton()) popup.LeftShoulderBtn?.Click();
        if (pad.OnClickRightShoulderButton()) popup.RightShoulderBtn?.Click();

        if (keys.OnClickLeftArrow()) popup.MoveFocus(-Vector2.UnitX);
        else if (keys.OnClickRightArrow()) popup.MoveFocus(Vector2.UnitX);
        else if (keys.OnClickUpArrow()) popup.MoveFocus(Vector2.UnitY);
        else if (keys.OnClickDownArrow()) popup.MoveFocus(-Vector2.UnitY);
        if (keys.OnClickEnter()) popup.CurrentFocus?.OnClick();
        if (keys.OnClickSpace()) popup.CurrentFocus?.OnClick();
        if (keys.OnClickD()) popup.LeftShoulderBtn?.Click();
        if (keys.OnClickS()) popup.RightShoulderBtn?.Click();
    }
}
