/*
 * Turns what the key managers report in a frame into virtual calls, so that a subclass overrides
 * only the presses it answers. OnUpdate lets ReturnCheck decide whether the presses are meant for
 * this component, and ReadDevices then goes through the pad and after it the keyboard. Releases
 * are read in any case. Directions of both devices end in Move by default, and the other calls do
 * nothing until overridden. Manager decides whose focus the presses act on, and IsPointerLeading
 * in Controls tells from one frame to the next whether the mouse had the lead.
 */
namespace Game;

/// <summary>Reads keys and pad for a scene, and tells what happened, one call for each thing.</summary>
public abstract class UIFocusInputBase : Component
{
    /// <summary>Leads through what the presses are meant for.</summary>
    protected virtual FocusManagerBase? Manager => UIFocusManager.Instance;

    /// <summary>What they act on.</summary>
    protected IFocusable? CurrentFocus => Manager?.CurrentFocus.Alive();

    /// <summary>
    /// The pattern with var matches whatever it gets and only gives the instance a name. Options
    /// and Esc do not count here, even where a subclass closes something with them.
    /// </summary>
    protected static bool IsBackPressed => GameDataManager.instance is var game && (game.KeyManager.OnClickEastButton() || game.KeyboardManager.OnClickBackspace());

    /// <summary>The way back closes something that lies over a screen, or is shown on it.</summary>
    protected virtual bool LeadsBack => true;

    /// <summary>True when the mouse or somebody else has the input in this frame.</summary>
    protected virtual bool ReturnCheck() =>
        GameDataManager.instance.Controls is { IsPointerLeading: true, Device: eInputDevice.Mouse } || Manager is not { IsListening: true };

    protected override void OnUpdate()
    {
        // Has to come first, since ReturnCheck and ReadDevices both go by what Controls holds.
        GameDataManager.instance.Controls.Follow();
        // A missing Manager stops the reading just as one that does not listen.
        if (!ReturnCheck()) ReadDevices();
        ReadReleases();
    }

    /// <summary>Calls what belongs to the presses of this frame. The first one after the mouse brings back the focus; it cannot have meant what was not marked yet.</summary>
    protected void ReadDevices()
    {
        var game = GameDataManager.instance;
        // LeadsBack must be asked before any handler runs. In ScreenFocusInputBase it is true
        // while the strip is shown, and the East button there goes back to the main group, after
        // which the answer would be false.
        if (IsBackPressed && LeadsBack) FocusOrder.Current.NoteWayBack();
        // Must be worked out before the flag is cleared below. If the pointer led and an entry has
        // the focus, a press of South is dropped here; the next one finds the flag false and goes
        // through. With no focus at all, the first press already counts.
        var isFocusNew = game.Controls.IsPointerLeading && CurrentFocus is not null;
        game.Controls.IsPointerLeading = false;
        if (isFocusNew)
        {
            // These four are still let through, because going back does not depend on which entry
            // is marked.
            if (game.KeyManager.OnClickEastButton()) OnEastButtonEnter();
            if (game.KeyboardManager.OnClickBackspace()) OnBackspaceKeyEnter();
            if (game.KeyManager.OnClickOptionButton()) OnOptionButtonEnter();
            if (game.KeyboardManager.OnClickEsc()) OnEscKeyEnter();
            return;
        }
        ReadPad(game.KeyManager);
        ReadKeyboard(game.KeyboardManager);
    }

    /// <summary>What was held is let go, whoever has the input by now.</summary>
    protected void ReadReleases()
    {
        // Only these three have a release call; a subclass that needs another one has to add it
        // here.
        var game = GameDataManager.instance;
        if (game.KeyManager.OnReleaseWestButton()) OnWestButtonRelease();
        if (game.KeyManager.OnReleaseLeftTrigger()) OnLeftTriggerRelease();
        if (game.KeyboardManager.OnReleaseTab()) OnTabKeyRelease();
    }

    /// <summary>Clicks a button if it is there for that.</summary>
    protected static bool Press(Button? button)
    {
        // The pattern fails on null too, so a button that was never set may be handed over. True
        // says that Click was called, not what came of it.
        if (button is not { Object.ActiveInTree: true, CanInteract: true }) return false;
        button.Click();
        return true;
    }

    /// <summary>What an arrow key and a direction of the pad do, unless they have a call of their own.</summary>
    protected virtual void Move(Vector2 direction) { }

    // The game controller

    protected virtual void OnLeftStickMove(Vector2 pos) { }
    protected virtual void OnRightStickMove(Vector2 pos) { }
    protected virtual void OnUpButtonEnter() => Move(Vector2.UnitY);
    /// <summary>
    /// For directions a frame brings either Enter or Press: this one comes only while the button is
    /// down and OnClickUpArrow is false.
    /// </summary>
    protected virtual void OnUpButtonPress() { }
    protected virtual void OnDownButtonEnter() => Move(-Vector2.UnitY);
    protected virtual void OnDownButtonPress() { }
    protected virtual void OnLeftButtonEnter() => Move(-Vector2.UnitX);
    protected virtual void OnLeftButtonPress() { }
    protected virtual void OnRightButtonEnter() => Move(Vector2.UnitX);
    protected virtual void OnRightButtonPress() { }
    protected virtual void OnSouthButtonEnter() { }
    protected virtual void OnEastButtonEnter() { }
    protected virtual void OnWestButtonEnter() { }
    /// <summary>
    /// Comes even when ReturnCheck kept the press itself from being read, so an override must bear
    /// a release without an Enter before it.
    /// </summary>
    protected virtual void OnWestButtonRelease() { }
    protected virtual void OnNorthButtonEnter() { }
    protected virtual void OnLeftShoulderEnter() { }
    protected virtual void OnRightShoulderEnter() { }
    protected virtual void OnLeftTriggerEnter() { }
    protected virtual void OnRightTriggerEnter() { }
    protected virtual void OnLeftTriggerPress(float value) { }
    protected virtual void OnRightTriggerPress(float value) { }
    protected virtual void OnLeftTriggerRelease() { }
    protected virtual void OnLeftStickButtonEnter() { }
    protected virtual void OnRightStickButtonEnter() { }
    protected virtual void OnOptionButtonEnter() { }
    protected virtual void OnSelectButtonEnter() { }

    // The keyboard

    protected virtual void OnUpKeyEnter() => Move(Vector2.UnitY);
    protected virtual void OnUpKeyPress() { }
    protected virtual void OnDownKeyEnter() => Move(-Vector2.UnitY);
    protected virtual void OnDownKeyPress() { }
    protected virtual void OnLeftKeyEnter() => Move(-Vector2.UnitX);
    protected virtual void OnLeftKeyPress() { }
    protected virtual void OnRightKeyEnter() => Move(Vector2.UnitX);
    protected virtual void OnRightKeyPress() { }
    protected virtual void OnEnterKeyEnter() { }
    protected virtual void OnSpaceKeyEnter() { }
    protected virtual void OnBackspaceKeyEnter() { }
    protected virtual void OnTabKeyEnter() { }
    protected virtual void OnTabKeyRelease() { }
    protected virtual void OnCtrlKeyEnter() { }
    protected virtual void OnDelKeyEnter() { }
    protected virtual void OnEscKeyEnter() { }
    protected virtual void OnAKeyEnter() { }
    protected virtual void OnAKeyPress() { }
    protected virtual void OnDKeyEnter() { }
    protected virtual void OnDKeyPress() { }
    protected virtual void OnIKeyEnter() { }
    protected virtual void OnRKeyEnter() { }
    protected virtual void OnCKeyEnter() { }
    protected virtual void OnSKeyEnter() { }
    protected virtual void OnQKeyEnter() { }
    protected virtual void OnEKeyEnter() { }
    protected virtual void OnZKeyEnter() { }

    /// <summary>
    /// Presses of the same frame are all called, in this order. ReturnCheck is not asked again in
    /// between, so a handler that opens or closes something does not hold back the calls after it.
    /// </summary>
    private void ReadPad(KeyManager pad)
    {
        if (pad.OnMoveLeftStick() is var left && left != Vector2.Zero) OnLeftStickMove(left);
        if (pad.OnMoveRightStick() is var right && right != Vector2.Zero) OnRightStickMove(right);

        if (pad.OnClickUpArrow()) OnUpButtonEnter();
        else if (pad.OnPressedUpArrow()) OnUpButtonPress();
        if (pad.OnClickDownArrow()) OnDownButtonEnter();
        else if (pad.OnPressedDownArrow()) OnDownButtonPress();
        if (pad.OnClickLeftArrow()) OnLeftButtonEnter();
        else if (pad.OnPressedLeftArrow()) OnLeftButtonPress();
        if (pad.OnClickRightArrow()) OnRightButtonEnter();
        else if (pad.OnPressedRightArrow()) OnRightButtonPress();

        // Buttons come after directions: with Right and South in one frame the focus moves first,
        // and a South that clicks CurrentFocus hits the new entry.
        if (pad.OnClickSouthButton()) OnSouthButtonEnter();
        if (pad.OnClickEastButton()) OnEastButtonEnter();
        if (pad.OnClickWestButton()) OnWestButtonEnter();
        if (pad.OnClickNorthButton()) OnNorthButtonEnter();
        if (pad.OnClickLeftShoulderButton()) OnLeftShoulderEnter();
        if (pad.OnClickRightShoulderButton()) OnRightShoulderEnter();
        if (pad.OnClickLeftTrigger()) OnLeftTriggerEnter();
        if (pad.OnClickRightTrigger()) OnRightTriggerEnter();
        // Called in each frame read with a draw above 0, so an override never gets 0 from here;
        // the end comes through OnLeftTriggerRelease.
        if (pad.OnPressLeftTrigger() is var leftDraw and > 0) OnLeftTriggerPress(leftDraw);
        if (pad.OnPressRightTrigger() is var rightDraw and > 0) OnRightTriggerPress(rightDraw);
        if (pad.OnClickLeftStickButton()) OnLeftStickButtonEnter();
        if (pad.OnClickRightStickButton()) OnRightStickButtonEnter();
        if (pad.OnClickOptionButton()) OnOptionButtonEnter();
        if (pad.OnClickSelectButton()) OnSelectButtonEnter();
    }

    private void ReadKeyboard(KeyboardManager keys)
    {
        if (keys.OnClickUpArrow()) OnUpKeyEnter();
        else if (keys.OnPressedUpArrow()) OnUpKeyPress();
        if (keys.OnClickDownArrow()) OnDownKeyEnter();
        else if (keys.OnPressedDownArrow()) OnDownKeyPress();
        if (keys.OnClickLeftArrow()) OnLeftKeyEnter();
        else if (keys.OnPressedLeftArrow()) OnLeftKeyPress();
        if (keys.OnClickRightArrow()) OnRightKeyEnter();
        else if (keys.OnPressedRightArrow()) OnRightKeyPress();

        if (keys.OnClickEnter()) OnEnterKeyEnter();
        if (keys.OnClickSpace()) OnSpaceKeyEnter();
        if (keys.OnClickBackspace()) OnBackspaceKeyEnter();
        if (keys.OnClickTab()) OnTabKeyEnter();
        if (keys.OnClickCtrl()) OnCtrlKeyEnter();
        if (keys.OnClickDel()) OnDelKeyEnter();
        if (keys.OnClickEsc()) OnEscKeyEnter();
        if (keys.OnClickA()) OnAKeyEnter();
        // No else here, unlike the arrows: if both checks hold in one frame, Enter and Press are
        // both called. The same goes for D.
        if (keys.OnPressedA()) OnAKeyPress();
        if (keys.OnClickD()) OnDKeyEnter();
        if (keys.OnPressedD()) OnDKeyPress();
        if (keys.OnClickI()) OnIKeyEnter();
        if (keys.OnClickR()) OnRKeyEnter();
        if (keys.OnClickC()) OnCKeyEnter();
        if (keys.OnClickS()) OnSKeyEnter();
        if (keys.OnClickQ()) OnQKeyEnter();
        if (keys.OnClickE()) OnEKeyEnter();
        if (keys.OnClickZ()) OnZKeyEnter();
    }
}
