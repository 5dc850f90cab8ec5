/*
 * Answers whether a key goes down, is held or goes up, by asking Input afresh on each call; it
 * keeps no state of its own. The queries all end in IsDown, IsHeld or IsUp, which give false while
 * the control scheme in force leaves the keyboard out. Only IsDown also waits until FocusOrder has
 * settled, so the press that opens or closes a panel is not heard again by whatever comes to the
 * front in the same frame.
 */
namespace Game;

/// <summary>
/// What the player does with the keyboard, as long as the control scheme allows it. "Click" is the frame in which a key goes down,
/// "pressed" every frame while it is down, "release" the frame in which it goes up.
/// </summary>
public sealed class KeyboardManager
{
    /// <summary>
    /// Asks for the scheme, not for the device last used: under Auto the keys count even while the
    /// mouse is in hand.
    /// </summary>
    private static bool IsListening => GameDataManager.instance.Controls.InForce is eSelectInputType.Keyboard or eSelectInputType.Auto;

    public bool OnClickUpArrow() => IsDown(Key.Up);
    public bool OnPressedUpArrow() => IsHeld(Key.Up);
    public bool OnClickDownArrow() => IsDown(Key.Down);
    public bool OnPressedDownArrow() => IsHeld(Key.Down);
    public bool OnClickLeftArrow() => IsDown(Key.Left);
    public bool OnPressedLeftArrow() => IsHeld(Key.Left);
    public bool OnClickRightArrow() => IsDown(Key.Right);
    public bool OnPressedRightArrow() => IsHeld(Key.Right);
    public bool OnClickEnter() => IsDown(Key.Return);
    public bool OnPressedEnter() => IsHeld(Key.Return);
    public bool OnReleaseEnter() => IsUp(Key.Return);
    public bool OnClickSpace() => IsDown(Key.Space);
    public bool OnPressedSpace() => IsHeld(Key.Space);
    public bool OnReleaseSpace() => IsUp(Key.Space);
    public bool OnClickBackspace() => IsDown(Key.Backspace);
    public bool OnPressedBackspace() => IsHeld(Key.Backspace);
    public bool OnClickTab() => IsDown(Key.Tab);
    public bool OnPressedTab() => IsHeld(Key.Tab);
    public bool OnReleaseTab() => IsUp(Key.Tab);
    /// <summary>
    /// Either key is enough, and each counts for itself: with the left one held, pressing the right
    /// one is a new click, and letting go of one is a release while OnPressedCtrl stays true.
    /// </summary>
    public bool OnClickCtrl() => IsDown(Key.LeftControl) || IsDown(Key.RightControl);
    public bool OnPressedCtrl() => IsHeld(Key.LeftControl) || IsHeld(Key.RightControl);
    public bool OnReleaseCtrl() => IsUp(Key.LeftControl) || IsUp(Key.RightControl);
    public bool OnClickDel() => IsDown(Key.Delete);
    public bool OnPressedDel() => IsHeld(Key.Delete);
    public bool OnClickEsc() => IsDown(Key.Escape);
    public bool OnPressedEsc() => IsHeld(Key.Escape);
    public bool OnClickA() => IsDown(Key.A);
    public bool OnPressedA() => IsHeld(Key.A);
    public bool OnClickD() => IsDown(Key.D);
    public bool OnPressedD() => IsHeld(Key.D);
    public bool OnClickI() => IsDown(Key.I);
    public bool OnPressedI() => IsHeld(Key.I);
    public bool OnClickR() => IsDown(Key.R);
    public bool OnPressedR() => IsHeld(Key.R);
    public bool OnClickC() => IsDown(Key.C);
    public bool OnPressedC() => IsHeld(Key.C);
    public bool OnClickS() => IsDown(Key.S);
    public bool OnPressedS() => IsHeld(Key.S);
    public bool OnClickQ() => IsDown(Key.Q);
    public bool OnPressedQ() => IsHeld(Key.Q);
    public bool OnClickE() => IsDown(Key.E);
    public bool OnPressedE() => IsHeld(Key.E);
    public bool OnClickZ() => IsDown(Key.Z);

    /// <summary>
    /// When Escape closes a panel, Top changes at once but Greeted only in Settle, so later calls
    /// give false until then. A click missed that way is not made up for.
    /// </summary>
    private static bool IsDown(Key key) => Input.IsDown(key) && IsListening && FocusOrder.Current.IsSettled;
    private static bool IsHeld(Key key) => Input.IsHeld(key) && IsListening;
    /// <summary>
    /// Does not wait for the order to settle, so a release can come without the click before it
    /// having been reported.
    /// </summary>
    private static bool IsUp(Key key) => Input.IsUp(key) && IsListening;
}

/// <summary>The keys that have a picture. Those with a letter come last.</summary>
public enum eKeyboardKey { Arrow, Enter, Space, Backspace, Tab, Ctrl, Del, Esc, A, D, I, R, C, S, Q, E, Z }
