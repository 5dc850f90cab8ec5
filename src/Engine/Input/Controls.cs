using System.Numerics;

namespace Engine;

/// <summary>
/// What the devices report: whoever watches them writes here at any time, and the game reads it through <see cref="InputState"/>.
/// What one update cannot tell waits for the next: there a button changes once, and the pointer is where it was pressed. So
/// nothing is lost, however much happens between two updates.
/// </summary>
public sealed class Controls
{
    /// <summary>How far a stick leans, or a trigger is drawn, before it counts as pressed.</summary>
    public const float PressPoint = 0.5f;

    /// <summary>It must come back a little farther, or a stick that trembles there would press again and again.</summary>
    private const float ReleasePoint = 0.4f;

    private readonly Queue<Moment> waiting = [];
    private Moment now, latest;

    /// <summary>The connected controller. Losing it releases everything on it.</summary>
    public PadKind Pad
    {
        get => latest.Pad;
        set
        {
            latest.Pad = value;
            if (value == PadKind.None) ReleasePad();
        }
    }

    public Vector2 LeftStick
    {
        get => latest.LeftStick;
        set
        {
            Lean(value, PadButton.LeftStickUp);
            latest.LeftStick = value;
        }
    }

    public Vector2 RightStick
    {
        get => latest.RightStick;
        set
        {
            Lean(value, PadButton.RightStickUp);
            latest.RightStick = value;
        }
    }

    public float LeftTrigger
    {
        get => latest.LeftTrigger;
        set
        {
            Push(PadButton.LeftTrigger, value);
            latest.LeftTrigger = value;
        }
    }

    public float RightTrigger
    {
        get => latest.RightTrigger;
        set
        {
            Push(PadButton.RightTrigger, value);
            latest.RightTrigger = value;
        }
    }

    /// <summary>What the game sees.</summary>
    internal ref readonly Moment Now => ref now;

    /// <summary>Places the pointer, in pixels from the lower left corner of the window; <paramref name="byHand"/> is false when only the window has changed under it.</summary>
    public void MovePointer(Vector2 pixels, bool byHand = true)
    {
        if (latest.PointerButtons.HasAnyChanged && pixels != latest.Pointer) Finish();
        latest.Pointer = pixels;
        if (byHand) latest.LastDevice = InputDevice.Mouse;
    }

    /// <summary>Turns the wheel by so many notches; away from the player is positive.</summary>
    public void TurnWheel(float notches)
    {
        if (notches == 0) return;
        latest.Wheel += notches;
        latest.LastDevice = InputDevice.Mouse;
    }

    public void Set(Key key, bool isPressed)
    {
        if (Change(ref latest.Keys, (int)key, isPressed)) latest.LastDevice = InputDevice.Keyboard;
    }

    public void Set(PointerButton button, bool isPressed)
    {
        if (Change(ref latest.PointerButtons, (int)button, isPressed)) latest.LastDevice = InputDevice.Mouse;
    }

    public void Set(PadButton button, bool isPressed)
    {
        if (Change(ref latest.PadButtons, (int)button, isPressed) && isPressed) latest.LastDevice = InputDevice.Pad;
    }

    /// <summary>Lets go of everything on the controller.</summary>
    public void ReleasePad()
    {
        LeftStick = RightStick = Vector2.Zero;
        LeftTrigger = RightTrigger = 0;
        foreach (var button in Enum.GetValues<PadButton>()) Set(button, false);
    }

    /// <summary>The player has turned to another window: everything is let go, and nothing of that was meant.</summary>
    public void Cancel()
    {
        Finish();
        latest.Keys.ReleaseAll();
        latest.PointerButtons.ReleaseAll();
        latest.PadButtons.ReleaseAll();
        latest.LeftStick = latest.RightStick = Vector2.Zero;
        latest.LeftTrigger = latest.RightTrigger = 0;
        latest.IsCancelled = true;
        Finish();
    }

    internal void BeginUpdate()
    {
        if (waiting.Count == 0) Finish();
        now = waiting.Dequeue();
    }

    /// <summary>What comes from here on belongs to another update.</summary>
    private void Finish()
    {
        waiting.Enqueue(latest);
        latest.GoOn();
    }

    /// <summary>True when that is news.</summary>
    private bool Change(ref ButtonSet buttons, int button, bool isPressed)
    {
        if (buttons.IsHeld(button) == isPressed) return false;
        if (buttons.HasChanged(button)) Finish();
        buttons.Change(button);
        return true;
    }

    private void Lean(Vector2 stick, PadButton up)
    {
        Push(up, stick.Y);
        Push(up + 1, -stick.Y);
        Push(up + 2, -stick.X);
        Push(up + 3, stick.X);
    }

    private void Push(PadButton button, float way) => Set(button, way >= (latest.PadButtons.IsHeld((int)button) ? ReleasePoint : PressPoint));
}
