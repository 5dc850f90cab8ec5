using System.Numerics;

namespace Engine;

public enum InputDevice { None, Mouse, Keyboard, Pad }

/// <summary>Pointer, keys and pad, as they are in this frame. A press is new for exactly one update, whoever asks.</summary>
public sealed class InputState
{
    private readonly IInputSource source;
    private readonly Controls controls;
    private readonly GameTime time;
    private (float Low, float High) motors;
    private double? rumbleEnd;

    internal InputState(IInputSource source, GameTime time) => (this.source, controls, this.time) = (source, source.Controls, time);

    /// <summary>The pointer in pixels from the lower left corner of the window. While the cursor is locked it points at nothing.</summary>
    public Vector2 Pointer => Cursor == CursorMode.Locked ? new Vector2(-1) : Now.Pointer;

    public bool PointerDown => IsDown(PointerButton.Primary);
    public bool PointerHeld => IsHeld(PointerButton.Primary);
    public bool PointerUp => IsUp(PointerButton.Primary);

    /// <summary>
    /// The player has turned to another window. Everything that was held goes up in this update, but nobody let go of it: a pull does
    /// not shoot, and a button is not clicked.
    /// </summary>
    public bool IsCancelled => Now.IsCancelled;

    /// <summary>Notches of the wheel since the last frame; away from the player is positive.</summary>
    public float Wheel => Now.Wheel;

    public bool IsAnyKeyHeld => Now.Keys.IsAnyHeld;
    public bool IsAnyPadButtonHeld => Now.PadButtons.IsAnyHeld;

    /// <summary>The controller in use, or none.</summary>
    public PadKind Pad => Now.Pad;

    /// <summary>How far the stick leans, to the right and upwards, each from -1 to 1. At rest exactly zero.</summary>
    public Vector2 LeftStick => Now.LeftStick;
    public Vector2 RightStick => Now.RightStick;

    /// <summary>How far the trigger is drawn, 0 to 1.</summary>
    public float LeftTrigger => Now.LeftTrigger;
    public float RightTrigger => Now.RightTrigger;

    /// <summary>What the player touched last.</summary>
    public InputDevice LastDevice => Now.LastDevice;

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

    private ref readonly Moment Now => ref controls.Now;

    public bool IsDown(Key key) => Now.Keys.IsDown((int)key);
    public bool IsHeld(Key key) => Now.Keys.IsHeld((int)key);
    public bool IsUp(Key key) => Now.Keys.IsUp((int)key);

    /// <summary>What is printed on a key with a letter. The game knows keys by their places, and not every keyboard has Q, Y and Z in the same ones.</summary>
    public char LetterOn(Key key) => source.LetterOn(key);

    public bool IsDown(PointerButton button) => Now.PointerButtons.IsDown((int)button);
    public bool IsHeld(PointerButton button) => Now.PointerButtons.IsHeld((int)button);
    public bool IsUp(PointerButton button) => Now.PointerButtons.IsUp((int)button);

    public bool IsDown(PadButton button) => Now.PadButtons.IsDown((int)button);
    public bool IsHeld(PadButton button) => Now.PadButtons.IsHeld((int)button);
    public bool IsUp(PadButton button) => Now.PadButtons.IsUp((int)button);

    /// <summary>
    /// Runs the pad's two motors, 0 to 1, for so many seconds, however fast the game runs: a hand feels nothing shorter. While the game stands
    /// still, they rest. A new call replaces the running one.
    /// </summary>
    public void Rumble(float low, float high, float seconds)
    {
        motors = (low, high);
        rumbleEnd = time.ExactPlayed + seconds;
        source.SetMotors(low, high);
    }

    public void StopRumble()
    {
        rumbleEnd = null;
        source.SetMotors(0, 0);
    }

    internal void Read()
    {
        controls.BeginUpdate();
        if (rumbleEnd is not { } end) return;
        if (time.ExactPlayed >= end || Pad == PadKind.None) StopRumble();
        else if (time.IsPaused) source.SetMotors(0, 0);
        else source.SetMotors(motors.Low, motors.High);
    }
}
