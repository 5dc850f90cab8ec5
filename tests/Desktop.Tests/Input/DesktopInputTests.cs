/*
 * Feeds made-up mouse, key and focus events through SDL's real queue and checks what the session's
 * input reports in each update. The helpers push events, window.Poll takes them in, and each
 * session.Update then reveals the next part of them. Window, devices and session are built in this
 * order and disposed in reverse.
 */
using Engine;
using Engine.Desktop;
using SDL;
using static SDL.SDL_EventType;

namespace Desktop.Tests;

/// <summary>Mouse and keyboard, as the system tells the window of them.</summary>
public sealed unsafe class DesktopInputTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("paper-ward-input").FullName;
    private readonly DesktopWindow window = new("Test", new Vector2(400, 200));
    private readonly DesktopInput devices;
    private readonly Session session;

    public DesktopInputTests()
    {
        devices = new DesktopInput(window);
        session = new Session(new Platform { ContentFolder = folder, Store = new KeyValueStore(folder), Window = window, Input = devices }, 1);
        // One round before the test takes up what opening the window itself may have queued.
        window.Poll();
        session.Update();
    }

    private InputState Input => session.Input;

    public void Dispose()
    {
        session.Dispose();
        devices.Dispose();
        window.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Between two pictures the player taps at one place, moves on, and turns to another window with button and key held.</summary>
    [Fact]
    public void EverythingIsHeardInItsOrder()
    {
        Move(10, 20);
        Click(isDown: true);
        Click(isDown: false);
        Move(30, 20);
        Click(isDown: true);
        Tell(new SDL_Event { key = new() { type = SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_A, raw = 38, down = true } });
        Tell(new SDL_Event { key = new() { type = SDL_EVENT_KEY_UP, scancode = SDL_Scancode.SDL_SCANCODE_A } }); // SDL clears up before it tells that the focus is gone
        Tell(new SDL_Event { type = (uint)SDL_EVENT_WINDOW_FOCUS_LOST });
        window.Poll();

        // One Poll took in everything above, yet a press and its release must show in separate
        // updates. The six updates are more than the four expected entries need; those without
        // news are skipped.
        List<string> seen = [];
        for (var i = 0; i < 6; i++)
        {
            session.Update();
            var news = (Input.PointerDown ? "down " : "") + (Input.PointerUp ? "up " : "") + (Input.IsDown(Key.A) ? "A " : "") + (Input.IsUp(Key.A) ? "no A " : "");
            if (news != "") seen.Add($"{news}{Input.Pointer.X},{Input.Pointer.Y}{(Input.IsCancelled ? " cancelled" : "")}");
        }
        // SDL counts y from the top, so 20 in a window 200 high becomes 180. No button release was
        // sent after the second press: the lost focus alone brings the last "up", marked as
        // cancelled.
        Assert.Equal(["down 10,180", "up 10,180", "down A 30,180", "up no A 30,180 cancelled"], seen);
    }

    private static void Move(float x, float y) => Tell(new SDL_Event { motion = new() { type = SDL_EVENT_MOUSE_MOTION, x = x, y = y, xrel = 1 } });

    private static void Click(bool isDown) =>
        Tell(new SDL_Event { button = new() { type = isDown ? SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EVENT_MOUSE_BUTTON_UP, button = (byte)SDLButton.SDL_BUTTON_LEFT, down = isDown } });

    /// <summary>
    /// SDL copies the event into its queue, so the address of a parameter is enough.
    /// </summary>
    private static void Tell(SDL_Event news) => SDL3.SDL_PushEvent(&news);
}
