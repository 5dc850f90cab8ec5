using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The keyboard, the mouse and the game controllers of the machine. Needs the open window.</summary>
public sealed class DesktopInput : IInputSource, IDisposable
{
    private static readonly Dictionary<KeyboardKey, Key> Keys = new()
    {
        [KeyboardKey.Up] = Key.Up,
        [KeyboardKey.Down] = Key.Down,
        [KeyboardKey.Left] = Key.Left,
        [KeyboardKey.Right] = Key.Right,
        [KeyboardKey.Enter] = Key.Return,
        [KeyboardKey.Space] = Key.Space,
        [KeyboardKey.Backspace] = Key.Backspace,
        [KeyboardKey.Tab] = Key.Tab,
        [KeyboardKey.LeftControl] = Key.LeftControl,
        [KeyboardKey.RightControl] = Key.RightControl,
        [KeyboardKey.Delete] = Key.Delete,
        [KeyboardKey.Escape] = Key.Escape,
        [KeyboardKey.A] = Key.A,
        [KeyboardKey.C] = Key.C,
        [KeyboardKey.D] = Key.D,
        [KeyboardKey.E] = Key.E,
        [KeyboardKey.I] = Key.I,
        [KeyboardKey.Q] = Key.Q,
        [KeyboardKey.R] = Key.R,
        [KeyboardKey.S] = Key.S,
        [KeyboardKey.Z] = Key.Z,
        [KeyboardKey.One] = Key.Digit1,
        [KeyboardKey.Two] = Key.Digit2,
        [KeyboardKey.Three] = Key.Digit3,
        [KeyboardKey.Four] = Key.Digit4,
        [KeyboardKey.Five] = Key.Digit5,
        [KeyboardKey.Six] = Key.Digit6,
        [KeyboardKey.Seven] = Key.Digit7,
        [KeyboardKey.Eight] = Key.Digit8,
    };

    private readonly Gamepads pads;

    public DesktopInput()
    {
        Raylib.SetExitKey(KeyboardKey.Null);
        pads = new Gamepads(Controls);
    }

    public Controls Controls { get; } = new();

    /// <summary>Reads all devices. Call it once for every drawn frame, however many updates follow.</summary>
    public void Poll()
    {
        PollKeyboard();
        PollMouse();
        pads.Poll(Raylib.IsWindowFocused());
    }

    public void SetMotors(float low, float high) => pads.SetMotors(low, high);

    public void SetCursor(CursorMode mode)
    {
        if (mode == CursorMode.Locked) Raylib.DisableCursor();
        else if (mode == CursorMode.Hidden) Raylib.HideCursor();
        else Raylib.ShowCursor(); // "EnableCursor" would also push it to the middle
    }

    public void Dispose() => pads.Dispose();

    private void PollKeyboard()
    {
        while (Raylib.GetKeyPressed() is var pressed and not 0) Controls.Set(Keys.GetValueOrDefault((KeyboardKey)pressed, Key.Other), true); // may be up again by now
        foreach (var (source, key) in Keys) Controls.Set(key, Raylib.IsKeyDown(source));
        Controls.Set(Key.Other, false);
    }

    private void PollMouse()
    {
        var place = Raylib.GetMousePosition();
        if (OperatingSystem.IsMacOS()) place *= Raylib.GetWindowScaleDPI(); // there a unit of the window may have several pixels
        Controls.MovePointer(new Vector2(place.X, Raylib.GetRenderHeight() - place.Y), byHand: Raylib.GetMouseDelta() != Vector2.Zero);
        Controls.Set(PointerButton.Primary, Raylib.IsMouseButtonDown(MouseButton.Left));
        Controls.Set(PointerButton.Secondary, Raylib.IsMouseButtonDown(MouseButton.Right));
        Controls.TurnWheel(Raylib.GetMouseWheelMove());
    }
}
