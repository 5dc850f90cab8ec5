using System.Numerics;

namespace Engine;

/// <summary>A pointer, keys and a pad that a script moves. What it does is new to the game in the next update.</summary>
public sealed class ScriptedInput : IInputSource
{
    public Controls Controls { get; } = new();

    /// <summary>The speeds that the game has given to the pad's motors.</summary>
    public (float Low, float High) Motors { get; private set; }

    public CursorMode Cursor { get; private set; }

    /// <summary>What is printed on the keys, where that is not their name.</summary>
    public Dictionary<Key, char> Letters { get; } = [];

    public void MovePointer(Vector2 pixels) => Controls.MovePointer(pixels);

    public void Press(PointerButton button = PointerButton.Primary) => Controls.Set(button, true);
    public void Press(Key key) => Controls.Set(key, true);

    public void Press(PadButton button)
    {
        PlugIn();
        Controls.Set(button, true);
    }

    /// <summary>Leans the left stick, to the right and upwards; zero lets it go.</summary>
    public void Lean(Vector2 stick)
    {
        PlugIn();
        Controls.LeftStick = stick;
    }

    public void Release(PointerButton button = PointerButton.Primary) => Controls.Set(button, false);
    public void Release(Key key) => Controls.Set(key, false);
    public void Release(PadButton button) => Controls.Set(button, false);

    /// <summary>Whoever touches a pad has one.</summary>
    private void PlugIn()
    {
        if (Controls.Pad == PadKind.None) Controls.Pad = PadKind.Other;
    }

    void IInputSource.SetMotors(float low, float high) => Motors = (low, high);
    void IInputSource.SetCursor(CursorMode mode) => Cursor = mode;
    char IInputSource.LetterOn(Key key) => Letters.GetValueOrDefault(key, key.ToString()[0]);
}
