using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop.Tests;

/// <summary>A controller that exists only in memory, plugged in until it is disposed.</summary>
internal sealed unsafe class VirtualPad : IDisposable
{
    private readonly SDL_JoystickID id;
    private readonly SDL_Joystick* device;

    private VirtualPad(ushort vendor, ushort product)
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
        Motors = default;
        id = SDL_AttachVirtualJoystick(&pad);
        device = SDL_OpenJoystick(id);
    }

    /// <summary>The speeds that the last shaken pad was given.</summary>
    public static (int Low, int High) Motors { get; private set; }

    public static VirtualPad PlayStation() => new(0x054c, 0x0ce6);
    public static VirtualPad Xbox() => new(0x045e, 0x02ea);

    public void Press(SDL_GamepadButton button) => Set(button, true);
    public void Release(SDL_GamepadButton button) => Set(button, false);

    /// <summary>Leans one axis of a stick, to the right and downwards, or draws a trigger.</summary>
    public void Lean(SDL_GamepadAxis axis, float lean) => SDL_SetJoystickVirtualAxis(device, (int)axis, (short)(lean * short.MaxValue));

    public void Dispose() => SDL_DetachVirtualJoystick(id);

    private void Set(SDL_GamepadButton button, bool isDown)
    {
        SDL_SetJoystickVirtualButton(device, (int)button, isDown);
        SDL_UpdateJoysticks(); // so that a press is seen even if it ends at once
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Rumble(nint pad, ushort low, ushort high)
    {
        Motors = (low, high);
        return true;
    }
}
