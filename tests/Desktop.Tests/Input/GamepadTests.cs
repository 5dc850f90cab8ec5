using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Engine.Desktop;
using SDL;
using static SDL.SDL3;

namespace Desktop.Tests;

/// <summary>Plugs in controllers that exist only in memory.</summary>
public sealed unsafe class GamepadTests : IDisposable
{
    private const ushort PlayStation = 0x054c, PlayStation5Pad = 0x0ce6, Xbox = 0x045e, XboxOnePad = 0x02ea;

    private static (int Low, int High) motors;

    private readonly Controls controls = new();
    private readonly Gamepads pads;

    public GamepadTests()
    {
        motors = default;
        pads = new Gamepads(controls);
    }

    public void Dispose() => pads.Dispose();

    [Fact]
    public void APadIsFoundReadAndLost()
    {
        var pad = PlugIn(PlayStation, PlayStation5Pad);
        Poll();
        Assert.Equal(PadKind.PlayStation, controls.Pad);

        Lean(pad, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX, 0.1f); // a worn stick at rest
        Lean(pad, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY, -1);
        Lean(pad, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER, 1);
        Press(pad, true);
        Press(pad, false);
        Poll();
        Assert.Equal((Vector2.Zero, new Vector2(0, 1)), (controls.LeftStick, controls.RightStick));
        Assert.True(IsHeld(PadButton.South) && IsHeld(PadButton.RightTrigger) && IsHeld(PadButton.RightStickUp));

        SDL_DetachVirtualJoystick(SDL_GetJoystickID(pad));
        Poll();
        Assert.Equal((PadKind.None, Vector2.Zero), (controls.Pad, controls.RightStick));
        Assert.False(IsHeld(PadButton.South) || IsHeld(PadButton.RightTrigger));
    }

    [Fact]
    public void ThePadThatWasPressedLastIsInUse()
    {
        var first = PlugIn(PlayStation, PlayStation5Pad);
        var second = PlugIn(Xbox, XboxOnePad);
        Poll();
        Press(first, true);
        Poll();
        Assert.Equal(PadKind.PlayStation, controls.Pad);
        Press(second, true);
        Poll();
        Assert.Equal(PadKind.Xbox, controls.Pad);
        SDL_DetachVirtualJoystick(SDL_GetJoystickID(second));
        Poll();
        Assert.Equal(PadKind.PlayStation, controls.Pad);
    }

    [Fact]
    public void WithoutTheFocusAPadIsStill()
    {
        var pad = PlugIn(Xbox, XboxOnePad);
        Poll();
        pads.SetMotors(0.5f, 1);
        Assert.Equal((32767, 65535), motors);
        Press(pad, true);
        Poll(hasFocus: false);
        Assert.Equal((0, 0), motors);
        Assert.False(IsHeld(PadButton.South));
        Poll();
        Assert.Equal((32767, 65535), motors);
        pads.Dispose();
        Assert.Equal((0, 0), motors);
    }

    private static SDL_Joystick* PlugIn(ushort vendor, ushort product)
    {
        var pad = new SDL_VirtualJoystickDesc
        {
            version = (uint)sizeof(SDL_VirtualJoystickDesc),
            type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
            vendor_id = vendor,
            product_id = product,
            naxes = (ushort)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_COUNT,
            nbuttons = (ushort)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_COUNT,
            Rumble = &Rumble,
        };
        return SDL_OpenJoystick(SDL_AttachVirtualJoystick(&pad));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Rumble(nint pad, ushort low, ushort high)
    {
        motors = (low, high);
        return true;
    }

    private static void Press(SDL_Joystick* pad, bool isDown)
    {
        SDL_SetJoystickVirtualButton(pad, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH, isDown);
        SDL_UpdateJoysticks();
    }

    private static void Lean(SDL_Joystick* pad, SDL_GamepadAxis axis, float lean) => SDL_SetJoystickVirtualAxis(pad, (int)axis, (short)(lean * short.MaxValue));

    private void Poll(bool hasFocus = true)
    {
        pads.Poll(hasFocus);
        controls.BeginUpdate();
    }

    private bool IsHeld(PadButton button) => controls.PadButtons.IsHeld((int)button);
}
