/*
 * Tests Gamepads with virtual controllers: which pad is in use, what its sticks and buttons
 * report, and when its motors run. VirtualPad changes a device, Poll hands the resulting SDL
 * events to Gamepads and begins an update, and the assertions then read Controls.
 */
using Engine;
using Engine.Desktop;
using SDL;
using static SDL.SDL_GamepadAxis;
using static SDL.SDL_GamepadButton;

namespace Desktop.Tests;

public sealed class GamepadTests : IDisposable
{
    private readonly Controls controls = new();
    private readonly Gamepads pads;

    public GamepadTests() => pads = new Gamepads(controls);

    public void Dispose() => pads.Dispose();

    [Fact]
    public void APadIsFoundReadAndLost()
    {
        var pad = VirtualPad.PlayStation();
        Poll();
        Assert.Equal(PadKind.PlayStation, controls.Pad);

        pad.Lean(SDL_GAMEPAD_AXIS_LEFTX, 0.1f); // a worn stick at rest
        // SDL counts a stick's y downwards, so -1 is fully up and is expected as 0,1 below.
        pad.Lean(SDL_GAMEPAD_AXIS_RIGHTY, -1);
        pad.Lean(SDL_GAMEPAD_AXIS_RIGHT_TRIGGER, 1);
        pad.Press(SDL_GAMEPAD_BUTTON_SOUTH);
        // Released before the next Poll, yet South must still count as held in that update, or a
        // quick tap would be lost.
        pad.Release(SDL_GAMEPAD_BUTTON_SOUTH);
        Poll();
        Assert.Equal((Vector2.Zero, new Vector2(0, 1)), (controls.LeftStick, controls.RightStick));
        Assert.True(IsHeld(PadButton.South) && IsHeld(PadButton.RightTrigger) && IsHeld(PadButton.RightStickUp));

        pad.Dispose();
        Poll();
        Assert.Equal((PadKind.None, Vector2.Zero), (controls.Pad, controls.RightStick));
        Assert.False(IsHeld(PadButton.South) || IsHeld(PadButton.RightTrigger));
    }

    [Fact]
    public void ThePadThatWasPressedLastIsInUse()
    {
        using var first = VirtualPad.PlayStation();
        var second = VirtualPad.Xbox();
        Poll();
        first.Press(SDL_GAMEPAD_BUTTON_SOUTH);
        Poll();
        Assert.Equal(PadKind.PlayStation, controls.Pad);
        second.Press(SDL_GAMEPAD_BUTTON_SOUTH);
        Poll();
        Assert.Equal(PadKind.Xbox, controls.Pad);
        // Unplugging the pad in use must hand over to the one that is left, without a new press.
        second.Dispose();
        Poll();
        Assert.Equal(PadKind.PlayStation, controls.Pad);
    }

    [Fact]
    public void WithoutTheFocusTheMotorsRest()
    {
        using var pad = VirtualPad.Xbox();
        Poll();
        pads.SetMotors(0.5f, 1);
        // Strengths from 0 to 1 are spread over 16 bits and cut off: half of 65535 is 32767.5,
        // which gives 32767.
        Assert.Equal((32767, 65535), VirtualPad.Motors);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        Assert.Equal((0, 0), VirtualPad.Motors);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
        Assert.Equal((32767, 65535), VirtualPad.Motors);
        // The test's own Dispose calls this a second time, so Gamepads must bear being disposed
        // twice.
        pads.Dispose();
        Assert.Equal((0, 0), VirtualPad.Motors);

        void Tell(SDL_EventType type)
        {
            pads.Take(new SDL_Event { type = (uint)type });
            pads.KeepMotors();
        }
    }

    private unsafe void Poll()
    {
        SDL_Event news;
        while (SDL3.SDL_PollEvent(&news)) pads.Take(news);
        // Comes after the queue is emptied, so that the new update holds what the events brought.
        controls.BeginUpdate();
    }

    private bool IsHeld(PadButton button) => controls.Now.PadButtons.IsHeld((int)button);
}
