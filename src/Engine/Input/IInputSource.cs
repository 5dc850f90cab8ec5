namespace Engine;

/// <summary>Where presses and movements come from, and where the pad's motors and the cursor are: real devices, or a script.</summary>
public interface IInputSource
{
    Controls Controls { get; }

    /// <summary>Sets the speeds of the pad's two motors, 0 to 1.</summary>
    void SetMotors(float low, float high);

    void SetCursor(CursorMode mode);

    /// <summary>What is printed on a key with a letter.</summary>
    char LetterOn(Key key);
}

/// <summary>What becomes of the system's cursor over the window.</summary>
public enum CursorMode
{
    Visible,
    Hidden,

    /// <summary>Hidden, held inside the window and pointing at nothing, for those who play with keys or a pad.</summary>
    Locked,
}
