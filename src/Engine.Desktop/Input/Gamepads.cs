using System.Numerics;
using SDL;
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

    private static readonly (PadButton, SDL_GamepadButton)[] Buttons =
    [
        (PadButton.Up, SDL_GAMEPAD_BUTTON_DPAD_UP),
        (PadButton.Down, SDL_GAMEPAD_BUTTON_DPAD_DOWN),
        (PadButton.Left, SDL_GAMEPAD_BUTTON_DPAD_LEFT),
        (PadButton.Right, SDL_GAMEPAD_BUTTON_DPAD_RIGHT),
        (PadButton.South, SDL_GAMEPAD_BUTTON_SOUTH),
        (PadButton.East, SDL_GAMEPAD_BUTTON_EAST),
        (PadButton.West, SDL_GAMEPAD_BUTTON_WEST),
        (PadButton.North, SDL_GAMEPAD_BUTTON_NORTH),
        (PadButton.LeftShoulder, SDL_GAMEPAD_BUTTON_LEFT_SHOULDER),
        (PadButton.RightShoulder, SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER),
        (PadButton.LeftStick, SDL_GAMEPAD_BUTTON_LEFT_STICK),
        (PadButton.RightStick, SDL_GAMEPAD_BUTTON_RIGHT_STICK),
        (PadButton.Start, SDL_GAMEPAD_BUTTON_START),
        (PadButton.Select, SDL_GAMEPAD_BUTTON_BACK),
    ];

    private readonly Controls controls;
    private SDL_Gamepad* current;
    private (float Low, float High) motors;

    public Gamepads(Controls controls)
    {
        this.controls = controls;
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        SDL_Init(SDL_InitFlags.SDL_INIT_GAMEPAD);
    }

    public void SetMotors(float low, float high)
    {
        motors = (low, high);
        Rumble(motors);
    }

    /// <summary>Takes in what the controllers did. While another window has the focus, they belong to that one.</summary>
    public void Poll(bool hasFocus)
    {
        SDL_Event news;
        while (SDL_PollEvent(&news))
        {
            if (news.Type == SDL_EventType.SDL_EVENT_GAMEPAD_ADDED) Use(SDL_OpenGamepad(news.gdevice.which));
            else if (news.Type == SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED) Lose(SDL_GetGamepadFromID(news.gdevice.which));
            else if (news.Type == SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN && hasFocus) Press(news.gbutton);
        }
        if (hasFocus && current is not null) Read();
        else controls.ReleasePad();
        if (motors != default) Rumble(hasFocus ? motors : default);
    }

    public void Dispose()
    {
        Rumble(default);
        SDL_Quit();
    }

    /// <summary>A press is written down at once: it may be over before the buttons are read.</summary>
    private void Press(SDL_GamepadButtonEvent press)
    {
        Use(SDL_GetGamepadFromID(press.which));
        foreach (var (button, source) in Buttons)
            if (source == press.Button) controls.Set(button, true);
    }

    private void Read()
    {
        foreach (var (button, source) in Buttons) controls.Set(button, SDL_GetGamepadButton(current, source));
        controls.LeftStick = Stick(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY);
        controls.RightStick = Stick(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY);
        controls.LeftTrigger = Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER);
        controls.RightTrigger = Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER);
    }

    private Vector2 Stick(SDL_GamepadAxis x, SDL_GamepadAxis y)
    {
        var lean = new Vector2(Axis(x), -Axis(y));
        var length = lean.Length();
        return length <= Rest ? Vector2.Zero : lean / length * Math.Min(1, (length - Rest) / (Full - Rest));
    }

    private float Axis(SDL_GamepadAxis axis) => Math.Max(-1, SDL_GetGamepadAxis(current, axis) / 32767f);

    private void Use(SDL_Gamepad* pad)
    {
        if (pad == current || pad is null) return;
        Rumble(default);
        current = pad;
        controls.ReleasePad();
        controls.Pad = SDL_GetGamepadType(pad) switch
        {
            SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5 => PadKind.PlayStation,
            SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOX360 or SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOXONE => PadKind.Xbox,
            _ => PadKind.Other,
        };
    }

    private void Lose(SDL_Gamepad* pad)
    {
        SDL_CloseGamepad(pad);
        if (pad != current) return;
        current = null;
        motors = default;
        controls.Pad = PadKind.None;
        using var others = SDL_GetGamepads();
        if (others is { Count: > 0 }) Use(SDL_GetGamepadFromID(others[0]));
    }

    private void Rumble((float Low, float High) speeds)
    {
        if (current is not null) SDL_RumbleGamepad(current, (ushort)(speeds.Low * ushort.MaxValue), (ushort)(speeds.High * ushort.MaxValue), MillisecondsOfRumble);
    }
}
