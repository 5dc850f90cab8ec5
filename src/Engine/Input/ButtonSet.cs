namespace Engine;

/// <summary>
/// The buttons of one device. What happens between two updates waits for the next one: no press is lost and none counts
/// twice. A press and its release in the same gap become two updates, one after the other.
/// </summary>
internal sealed class ButtonSet(int count)
{
    private readonly bool[] pressed = new bool[count];
    private readonly bool[] touched = new bool[count];
    private readonly bool[] held = new bool[count];
    private readonly bool[] changed = new bool[count];

    public bool IsAnyHeld => held.AsSpan().Contains(true);

    public bool IsDown(int button) => held[button] && changed[button];
    public bool IsHeld(int button) => held[button];
    public bool IsUp(int button) => !held[button] && changed[button];

    /// <summary>What the device reports. True when that is news.</summary>
    public bool Set(int button, bool isPressed)
    {
        if (pressed[button] == isPressed) return false;
        pressed[button] = isPressed;
        return touched[button] = true;
    }

    public void ReleaseAll()
    {
        for (var i = 0; i < count; i++) Set(i, false);
    }

    public void BeginUpdate()
    {
        for (var i = 0; i < count; i++)
        {
            changed[i] = touched[i] || pressed[i] != held[i];
            held[i] ^= changed[i];
            touched[i] = false;
        }
    }
}
