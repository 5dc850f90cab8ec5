using System.Numerics;

namespace Engine;

public enum InputDevice { None, Mouse, Keyboard, Pad }

/// <summary>Pointer, keys and pad, as they are in this frame. A press is new for exactly one update, whoever asks.</summary>
public sealed class InputState
{
    private readonly IInputSource source;
    private readonly Controls controls;
    private readonly GameTime time;
    private double rumbleEnd = double.PositiveInfinity;

    internal InputState(IInputSource source, GameTime time) => (this.source, controls, this.time) = (source, source.Controls, time);

    /// <summary>The pointer in pixels from the lower left corner of the window. While the cursor is locked it points at nothing.</summary>
    public Vector2 Pointer => Cursor == CursorMode.Locked ? new Vector2(-1) : controls.Pointer;

    public bool PointerDown => IsDown(PointerButton.Primary);
    public bool PointerHeld => IsHeld(PointerButton.Primary);
    public bool PointerUp => IsUp(PointerButton.Primary);

    /// <summary>Notches of the wheel since the last frame; away from the player is positive.</summary>
    public float Wheel => controls.Wheel;

    public bool IsAnyKeyHeld => controls.Keys.IsAnyHeld;
    public bool IsAnyPadButtonHeld => controls.PadButtons.IsAnyHeld;

    /// <summary>The controller in use, or none.</summary>
    public PadKind Pad => controls.Pad;

    /// <summary>How far the stick leans, to the right and upwards, each from -1 to 1. At rest exactly zero.</summary>
    public Vector2 LeftStick => controls.LeftStick;
    public Vector2 RightStick => controls.RightStick;

    /// <summary>How far the trigger is drawn, 0 to 1.</summary>
    public float LeftTrigger => controls.LeftTrigger;
    public float RightTrigger => controls.RightTrigger;

    /// <summary>What the player touched last.</summary>
    public InputDevice LastDevice => controls.LastDevice;

    public CursorMode Cursor
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            source.SetCursor(value);
        }
    }

    public bool IsDown(Key key) => controls.Keys.IsDown((int)key);
    public bool IsHeld(Key key) => controls.Keys.IsHeld((int)key);
    public bool IsUp(Key key) => controls.Keys.IsUp((int)key);

    public bool IsDown(PointerButton button) => controls.PointerButtons.IsDown((int)button);
    public bool IsHeld(PointerButton button) => controls.PointerButtons.IsHeld((int)button);
    public bool IsUp(PointerButton button) => controls.PointerButtons.IsUp((int)button);

    public bool IsDown(PadButton button) => controls.PadButtons.IsDown((int)button);
    public bool IsHeld(PadButton button) => controls.PadButtons.IsHeld((int)button);
    public bool IsUp(PadButton button) => controls.PadButtons.IsUp((int)button);

    /// <summary>Runs the pad's two motors, 0 to 1, for some seconds of game time. A new call replaces the running one.</summary>
    public void Rumble(float low, float high, float seconds)
    {
        source.SetMotors(low, high);
        rumbleEnd = time.ExactNow + seconds;
    }

    public void StopRumble()
    {
        source.SetMotors(0, 0);
        rumbleEnd = double.PositiveInfinity;
    }

    internal void Read()
    {
        controls.BeginUpdate();
        if (time.ExactNow >= rumbleEnd || Pad == PadKind.None && !double.IsInfinity(rumbleEnd)) StopRumble();
    }
}
