/*
 * Turns SDL's controller events into buttons, sticks and triggers on the shared Controls, for one
 * controller at a time. Take receives the events: plugging in and button presses go through Use,
 * which makes a controller current, and Lose finds a successor when the current one goes. Press
 * and Lean then pass on only what the current controller does. Motor speeds are remembered apart
 * from what is sent, so KeepMotors can renew them until SetMotors changes them.
 */
using System.Numerics;
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL_GamepadAxis;
using static SDL.SDL_GamepadButton;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>The game controllers of the machine. The one on which a button was pressed last is in use.</summary>
internal sealed unsafe class Gamepads : IDisposable
{
    /// <summary>How far a stick may be off its middle and still be at rest, and how far it must lean to lean fully.</summary>
    private const float Rest = 0.15f, Full = 0.95f;

    /// <summary>Should the game hang, the motors stop by themselves after this time.</summary>
    private const uint MillisecondsOfRumble = 1000;

    private static readonly Dictionary<SDL_GamepadButton, PadButton> Buttons = new()
    {
        [SDL_GAMEPAD_BUTTON_DPAD_UP] = PadButton.Up,
        [SDL_GAMEPAD_BUTTON_DPAD_DOWN] = PadButton.Down,
        [SDL_GAMEPAD_BUTTON_DPAD_LEFT] = PadButton.Left,
        [SDL_GAMEPAD_BUTTON_DPAD_RIGHT] = PadButton.Right,
        [SDL_GAMEPAD_BUTTON_SOUTH] = PadButton.South,
        [SDL_GAMEPAD_BUTTON_EAST] = PadButton.East,
        [SDL_GAMEPAD_BUTTON_WEST] = PadButton.West,
        [SDL_GAMEPAD_BUTTON_NORTH] = PadButton.North,
        [SDL_GAMEPAD_BUTTON_LEFT_SHOULDER] = PadButton.LeftShoulder,
        [SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER] = PadButton.RightShoulder,
        [SDL_GAMEPAD_BUTTON_LEFT_STICK] = PadButton.LeftStick,
        [SDL_GAMEPAD_BUTTON_RIGHT_STICK] = PadButton.RightStick,
        [SDL_GAMEPAD_BUTTON_START] = PadButton.Start,
        [SDL_GAMEPAD_BUTTON_BACK] = PadButton.Select,
    };

    private readonly Controls controls;
    /// <summary>
    /// Last known value of each axis: an event brings only one, but a stick needs both of its own.
    /// </summary>
    private readonly float[] axes = new float[(int)SDL_GAMEPAD_AXIS_COUNT];
    /// <summary>
    /// Null while no controller is in use. Others stay open beside it, so a press can switch to
    /// them.
    /// </summary>
    private SDL_Gamepad* current;
    private (float Low, float High) motors;
    private bool isAway;

    public Gamepads(Controls controls)
    {
        this.controls = controls;
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
    }

    public void SetMotors(float low, float high)
    {
        motors = (low, high);
        Rumble(motors);
    }

    /// <summary>Lets the motors run on. Call it for every picture.</summary>
    public void KeepMotors()
    {
        // Each command runs out after MillisecondsOfRumble, so speeds must be sent again. Zero
        // needs no renewal.
        if (motors != default) Rumble(motors);
    }

    /// <summary>Takes in what a controller did. While another window has the focus, no press comes.</summary>
    public void Take(in SDL_Event news)
    {
        switch (news.Type)
        {
            case SDL_EVENT_WINDOW_FOCUS_LOST: isAway = true; break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED: isAway = false; break;
            case SDL_EVENT_GAMEPAD_ADDED: Use(SDL_OpenGamepad(news.gdevice.which)); break;
            case SDL_EVENT_GAMEPAD_REMOVED: Lose(SDL_GetGamepadFromID(news.gdevice.which)); break;
            case SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EVENT_GAMEPAD_BUTTON_UP: Press(news.gbutton); break;
            // Leaning a stick does not switch controllers, so one that drifts on the table cannot
            // take over.
            case SDL_EVENT_GAMEPAD_AXIS_MOTION when IsCurrent(news.gaxis.which): Lean(news.gaxis.Axis, news.gaxis.value); break;
        }
    }

    public void Dispose()
    {
        Rumble(default);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
    }

    private void Press(in SDL_GamepadButtonEvent press)
    {
        // Switching comes first, so that the press which changes controllers also counts as a
        // press.
        if (press.down) Use(SDL_GetGamepadFromID(press.which));
        if (IsCurrent(press.which) && Buttons.TryGetValue(press.Button, out var button)) controls.Set(button, press.down);
    }

    private void Lean(SDL_GamepadAxis axis, short way)
    {
        // The range of a short is lopsided: -32768 / 32767 would fall just below -1.
        axes[(int)axis] = Math.Max(-1, way / 32767f);
        switch (axis)
        {
            case SDL_GAMEPAD_AXIS_LEFTX or SDL_GAMEPAD_AXIS_LEFTY: controls.LeftStick = Stick(SDL_GAMEPAD_AXIS_LEFTX, SDL_GAMEPAD_AXIS_LEFTY); break;
            case SDL_GAMEPAD_AXIS_RIGHTX or SDL_GAMEPAD_AXIS_RIGHTY: controls.RightStick = Stick(SDL_GAMEPAD_AXIS_RIGHTX, SDL_GAMEPAD_AXIS_RIGHTY); break;
            case SDL_GAMEPAD_AXIS_LEFT_TRIGGER: controls.LeftTrigger = axes[(int)axis]; break;
            case SDL_GAMEPAD_AXIS_RIGHT_TRIGGER: controls.RightTrigger = axes[(int)axis]; break;
        }
    }

    private Vector2 Stick(SDL_GamepadAxis x, SDL_GamepadAxis y)
    {
        // SDL counts down as positive; here up is.
        var lean = new Vector2(axes[(int)x], -axes[(int)y]);
        var length = lean.Length();
        // Measures the lean in any direction, not per axis, and starts from zero at the edge of
        // rest: 0.55 gives (0.55 - 0.15) / 0.8 = 0.5. The first case also keeps a centred stick
        // from dividing by zero.
        return length <= Rest ? Vector2.Zero : lean / length * Math.Min(1, (length - Rest) / (Full - Rest));
    }

    private bool IsCurrent(SDL_JoystickID id) => current is not null && SDL_GetGamepadID(current) == id;

    private void Use(SDL_Gamepad* pad)
    {
        if (pad == current || pad is null) return;
        // Must come before the change, while current is still the old controller. The motors field
        // stays, so KeepMotors carries a running rumble over to the new one.
        Rumble(default);
        current = pad;
        // Later events of the old controller are ignored, so a button held on it would never be
        // reported as let go.
        controls.ReleasePad();
        controls.Pad = SDL_GetGamepadType(pad) switch
        {
            SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5 => PadKind.PlayStation,
            SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOX360 or SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOXONE => PadKind.Xbox,
            _ => PadKind.Other,
        };
        // Axis events come only on change; reading all axes now replaces the old controller's
        // values.
        for (var axis = SDL_GAMEPAD_AXIS_LEFTX; axis < SDL_GAMEPAD_AXIS_COUNT; axis++) Lean(axis, SDL_GetGamepadAxis(pad, axis));
    }

    private void Lose(SDL_Gamepad* pad)
    {
        SDL_CloseGamepad(pad);
        if (pad != current) return;
        // The handle is closed, so it must be gone before Use sends a rumble to current.
        current = null;
        motors = default;
        controls.Pad = PadKind.None;
        using var others = SDL_GetGamepads();
        if (others is { Count: > 0 }) Use(SDL_GetGamepadFromID(others[0]));
    }

    /// <summary>While another window has the focus, the motors rest.</summary>
    private void Rumble((float Low, float High) speeds)
    {
        // Changes only the local copy, so the rumble returns with the focus.
        if (isAway) speeds = default;
        if (current is not null) SDL_RumbleGamepad(current, (ushort)(speeds.Low * ushort.MaxValue), (ushort)(speeds.High * ushort.MaxValue), MillisecondsOfRumble);
    }
}
