using System.Numerics;

namespace Engine;

public enum WindowMode { Windowed, Borderless, FullScreen }

/// <summary>The window that shows the game.</summary>
public interface IWindow
{
    Vector2 Size { get; }

    /// <summary>The size of the whole screen in pixels.</summary>
    Vector2 ScreenSize { get; }
    bool HasFocus { get; }

    void Apply(Vector2 size, WindowMode mode, bool verticalSync);

    /// <summary>Brings a large texture to the graphics card while the game loads, and not in the middle of a shot that first shows it.</summary>
    void Prepare(Texture texture) { }

    /// <summary>Nobody will draw the texture any more.</summary>
    void Forget(Texture texture) { }
}

/// <summary>No window: the game runs as if it filled a screen of 1920 x 1080.</summary>
public sealed class NoWindow : IWindow
{
    public Vector2 Size { get; set; } = new(1920, 1080);
    public Vector2 ScreenSize { get; set; } = new(1920, 1080);
    public bool HasFocus { get; set; } = true;

    public void Apply(Vector2 size, WindowMode mode, bool verticalSync) => Size = size;
}
