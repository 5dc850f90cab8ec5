/*
 * Gives a scene's input handler one overridable call for each input of pad and keyboard. The calls
 * do nothing by default, so a subclass such as BattleUIFocusInputHandler overrides just those it
 * needs. Pad and keyboard have separate calls, so an action meant for both must be wired to both.
 */
namespace Game;

/// <summary>Reads keys and pad for a scene, and tells what happened, one call for each thing.</summary>
public abstract class UIFocusInputBase : Component
{
    /// <summary>True when somebody else takes the input in this frame.</summary>
    protected virtual bool ReturnCheck() => throw new NotImplementedException();

    // The game controller

    protected virtual void OnLeftStickMove(Vector2 pos) { }
    protected virtual void OnRightStickMove(Vector2 pos) { }
    /// <summary>
    /// The four directions have an Enter and a Press call each; an override of one leaves the other
    /// empty.
    /// </summary>
    protected virtual void OnUpButtonEnter() { }
    protected virtual void OnUpButtonPress() { }
    protected virtual void OnDownButtonEnter() { }
    protected virtual void OnDownButtonPress() { }
    protected virtual void OnLeftButtonEnter() { }
    protected virtual void OnLeftButtonPress() { }
    protected virtual void OnRightButtonEnter() { }
    protected virtual void OnRightButtonPress() { }
    protected virtual void OnSouthButtonEnter() { }
    protected virtual void OnEastButtonEnter() { }
    protected virtual void OnWestButtonEnter() { }
    /// <summary>
    /// On the pad, only this button and the left trigger have a Release call.
    /// </summary>
    protected virtual void OnWestButtonRelease() { }
    protected virtual void OnNorthButtonEnter() { }
    protected virtual void OnLeftShoulderEnter() { }
    protected virtual void OnRightShoulderEnter() { }
    protected virtual void OnLeftTriggerEnter() { }
    protected virtual void OnRightTriggerEnter() { }
    /// <summary>
    /// The triggers pass on a value, where the buttons only report that something happened.
    /// </summary>
    protected virtual void OnLeftTriggerPress(float value) { }
    protected virtual void OnRightTriggerPress(float value) { }
    /// <summary>
    /// The right trigger has no counterpart, so nothing that must end on release can hang on it
    /// through these calls.
    /// </summary>
    protected virtual void OnLeftTriggerRelease() { }
    protected virtual void OnLeftStickButtonEnter() { }
    protected virtual void OnRightStickButtonEnter() { }
    protected virtual void OnOptionButtonEnter() { }
    protected virtual void OnSelectButtonEnter() { }

    // The keyboard

    protected virtual void OnUpKeyEnter() { }
    /// <summary>
    /// The arrow keys mirror the pad's directions with the same pair of calls.
    /// </summary>
    protected virtual void OnUpKeyPress() { }
    protected virtual void OnDownKeyEnter() { }
    protected virtual void OnDownKeyPress() { }
    protected virtual void OnLeftKeyEnter() { }
    protected virtual void OnLeftKeyPress() { }
    protected virtual void OnRightKeyEnter() { }
    protected virtual void OnRightKeyPress() { }
    /// <summary>
    /// From here to Esc the keys have no Press call; an override hears of them through Enter, and
    /// for Tab also through Release.
    /// </summary>
    protected virtual void OnEnterKeyEnter() { }
    protected virtual void OnSpaceKeyEnter() { }
    protected virtual void OnBackspaceKeyEnter() { }
    protected virtual void OnTabKeyEnter() { }
    /// <summary>
    /// The only key with a Release call, so an action can last from OnTabKeyEnter until here.
    /// </summary>
    protected virtual void OnTabKeyRelease() { }
    protected virtual void OnCtrlKeyEnter() { }
    protected virtual void OnDelKeyEnter() { }
    protected virtual void OnEscKeyEnter() { }
    protected virtual void OnAKeyEnter() { }
    /// <summary>
    /// Of the letters, only A and D have a Press call besides Enter, as the arrow keys do.
    /// </summary>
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
}
