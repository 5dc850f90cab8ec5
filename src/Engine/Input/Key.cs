namespace Engine;

/// <summary>The keys that mean something to the game.</summary>
public enum Key
{
    Up, Down, Left, Right,
    Return, Space, Backspace, Tab, LeftControl, RightControl, Delete, Escape,
    A, C, D, E, I, Q, R, S, Z,
    Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8,

    /// <summary>Every key without a name of its own, for "press any key".</summary>
    Other,
}
