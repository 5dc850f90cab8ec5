using System.Numerics;
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL_Scancode;

namespace Engine.Desktop;

/// <summary>The keyboard, the mouse and the game controllers of the machine, as the window hears of them.</summary>
public sealed unsafe class DesktopInput : IInputSource, IDisposable
{
    /// <summary>By their places on the keyboard, whatever is printed on them.</summary>
    private static readonly Dictionary<SDL_Scancode, Key> Keys = new()
    {
        [SDL_SCANCODE_UP] = Key.Up,
        [SDL_SCANCODE_DOWN] = Key.Down,
        [SDL_SCANCODE_LEFT] = Key.Left,
        [SDL_SCANCODE_RIGHT] = Key.Right,
        [SDL_SCANCODE_RETURN] = Key.Return,
        [SDL_SCANCODE_SPACE] = Key.Space,
        [SDL_SCANCODE_BACKSPACE] = Key.Backspace,
        [SDL_SCANCODE_TAB] = Key.Tab,
        [SDL_SCANCODE_LCTRL] = Key.LeftControl,
        [SDL_SCANCODE_RCTRL] = Key.RightControl,
        [SDL_SCANCODE_DELETE] = Key.Delete,
        [SDL_SCANCODE_ESCAPE] = Key.Escape,
        [SDL_SCANCODE_A] = Key.A,
        [SDL_SCANCODE_C] = Key.C,
        [SDL_SCANCODE_D] = Key.D,
        [SDL_SCANCODE_E] = Key.E,
        [SDL_SCANCODE_I] = Key.I,
        [SDL_SCANCODE_Q] = Key.Q,
        [SDL_SCANCODE_R] = Key.R,
        [SDL_SCANCODE_S] = Key.S,
        [SDL_SCANCODE_Z] = Key.Z,
        [SDL_SCANCODE_1] = Key.Digit1,
        [SDL_SCANCODE_2] = Key.Digit2,
        [SDL_SCANCODE_3] = Key.Digit3,
        [SDL_SCANCODE_4] = Key.Digit4,
        [SDL_SCANCODE_5] = Key.Digit5,
        [SDL_SCANCODE_6] = Key.Digit6,
        [SDL_SCANCODE_7] = Key.Digit7,
        [SDL_SCANCODE_8] = Key.Digit8,
    };

    private readonly DesktopWindow window;
    private readonly Gamepads pads;
    private Vector2 mouse;

    /// <summary>
    /// Once the focus went while the left button was held: has it been let go since? On X11 nobody tells SDL, which then takes the
    /// next press for the old one.
    /// </summary>
    private bool? isLetGo;

    public DesktopInput(DesktopWindow window)
    {
        this.window = window;
        pads = new Gamepads(Controls);
        window.Happened += Take;
    }

    public Controls Controls { get; } = new();

    public void SetMotors(float low, float high) => pads.SetMotors(low, high);
    public void SetCursor(CursorMode mode) => window.SetCursor(mode);

    /// <summary>Keyboards without Latin letters have them as well, in the American places.</summary>
    public char LetterOn(Key key)
    {
        var place = Keys.First(known => known.Value == key).Key;
        var printed = (uint)SDL3.SDL_GetKeyFromScancode(place, SDL_Keymod.SDL_KMOD_NONE, key_event: true);
        return printed is >= 'a' and <= 'z' ? char.ToUpperInvariant((char)printed) : key.ToString()[0];
    }

    /// <summary>Sees to what sends no news. Call it for every picture.</summary>
    public void Poll()
    {
        pads.KeepMotors();
        if (isLetGo is null) return;
        if (!IsLeft(SDL3.SDL_GetGlobalMouseState(null, null))) isLetGo = true;
        else if (isLetGo == true && window.HasFocus) Controls.Set(PointerButton.Primary, true);
    }

    public void Dispose()
    {
        window.Happened -= Take;
        pads.Dispose();
    }

    private void Take(SDL_Event news)
    {
        switch (news.Type)
        {
            case SDL_EVENT_WINDOW_FOCUS_LOST:
                Controls.Cancel();
                isLetGo = IsLeft(SDL3.SDL_GetMouseState(null, null)) ? false : null;
                break;
            case SDL_EVENT_KEY_UP when news.key is { which: 0, raw: 0 }:
                break; // no key of any keyboard: the focus is about to go
            case SDL_EVENT_KEY_DOWN or SDL_EVENT_KEY_UP:
                Controls.Set(Keys.GetValueOrDefault(news.key.scancode, Key.Other), news.key.down);
                break;
            case SDL_EVENT_MOUSE_MOTION:
                mouse = new Vector2(news.motion.x, news.motion.y);
                Controls.MovePointer(window.ToPixels(mouse), byHand: news.motion is not { xrel: 0, yrel: 0 });
                break;
            case SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Controls.MovePointer(window.ToPixels(mouse), byHand: false);
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP:
                Press(news.button);
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                Controls.TurnWheel(news.wheel.y);
                break;
        }
        pads.Take(news);
    }

    private void Press(in SDL_MouseButtonEvent press)
    {
        if (press.Button == SDLButton.SDL_BUTTON_RIGHT) Controls.Set(PointerButton.Secondary, press.down);
        if (press.Button != SDLButton.SDL_BUTTON_LEFT) return;
        if (isLetGo == true && window.HasFocus) Controls.Set(PointerButton.Primary, true);
        isLetGo = null;
        Controls.Set(PointerButton.Primary, press.down);
    }

    private static bool IsLeft(SDL_MouseButtonFlags buttons) => (buttons & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0;
}
