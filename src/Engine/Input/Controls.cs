using System.Numerics;

namespace Engine;

/// <summary>
/// What the devices report: whoever watches them writes here at any time, and the game reads it once an update through
/// <see cref="InputState"/>.
/// </summary>
public sealed class Controls
{
    /// <summary>How far a stick leans, or a trigger is drawn, before it counts as pressed.</summary>
    public const float PressPoint = 0.5f;

    private float wheelSinceUpdate;

    /// <summary>The pointer in pixels from the lower left corner of the window.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>What the player touched last.</summary>
    public InputDevice LastDevice { get; private set; }

    /// <summary>The connected controller. Losing it releases everything on it.</summary>
    public PadKind Pad
    {
        get;
        set
        {
            field = value;
            if (value == PadKind.None) ReleasePad();
        }
    }

    public Vector2 LeftStick
    {
        get;
        set
        {
            field = value;
            Lean(value, PadButton.LeftStickUp);
        }
    }

    public Vector2 RightStick
    {
        get;
        set
        {
            field = value;
            Lean(value, PadButton.RightStickUp);
        }
    }

    public float LeftTrigger
    {
        get;
        set
        {
            field = value;
            Set(PadButton.LeftTrigger, value >= PressPoint);
        }
    }

    public float RightTrigger
    {
        get;
        set
        {
            field = value;
            Set(PadButton.RightTrigger, value >= PressPoint);
        }
    }

    internal float Wheel { get; private set; }
    internal ButtonSet Keys { get; } = new(Enum.GetValues<Key>().Length);
    internal ButtonSet PointerButtons { get; } = new(Enum.GetValues<PointerButton>().Length);
    internal ButtonSet PadButtons { get; } = new(Enum.GetValues<PadButton>().Length);

    /// <summary>Places the pointer; <paramref name="byHand"/> is false when only the window has changed under it.</summary>
    public void MovePointer(Vector2 pixels, bool byHand = true)
    {
        Pointer = pixels;
        if (byHand) LastDevice = InputDevice.Mouse;
    }

    public void Set(Key key, bool isPressed)
    {
        if (Keys.Set((int)key, isPressed)) LastDevice = InputDevice.Keyboard;
    }

    public void Set(PointerButton button, bool isPressed)
    {
        if (PointerButtons.Set((int)button, isPressed)) LastDevice = InputDevice.Mouse;
    }

    public void Set(PadButton button, bool isPressed)
    {
        if (PadButtons.Set((int)button, isPressed) && isPressed) LastDevice = InputDevice.Pad;
    }

    /// <summary>Lets go of everything on the controller.</summary>
    public void ReleasePad()
    {
        LeftStick = RightStick = Vector2.Zero;
        LeftTrigger = RightTrigger = 0;
        PadButtons.ReleaseAll();
    }

    /// <summary>Turns the wheel by so many notches; away from the player is positive.</summary>
    public void TurnWheel(float notches)
    {
        if (notches == 0) return;
        wheelSinceUpdate += notches;
        LastDevice = InputDevice.Mouse;
    }

    internal void BeginUpdate()
    {
        Keys.BeginUpdate();
        PointerButtons.BeginUpdate();
        PadButtons.BeginUpdate();
        (Wheel, wheelSinceUpdate) = (wheelSinceUpdate, 0);
    }

    private void Lean(Vector2 stick, PadButton up)
    {
        Set(up, stick.Y >= PressPoint);
        Set(up + 1, stick.Y <= -PressPoint);
        Set(up + 2, stick.X <= -PressPoint);
        Set(up + 3, stick.X >= PressPoint);
    }
}
