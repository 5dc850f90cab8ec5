using System.Numerics;

namespace Engine;

/// <summary>What all devices look like in one update of the game.</summary>
internal struct Moment
{
    public ButtonSet Keys, PointerButtons, PadButtons;
    public Vector2 Pointer, LeftStick, RightStick;
    public float LeftTrigger, RightTrigger, Wheel;
    public PadKind Pad;
    public InputDevice LastDevice;
    public bool IsCancelled;

    /// <summary>Goes on to the next update, in which nothing has happened yet.</summary>
    public void GoOn()
    {
        Keys.Settle();
        PointerButtons.Settle();
        PadButtons.Settle();
        Wheel = 0;
        IsCancelled = false;
    }
}
