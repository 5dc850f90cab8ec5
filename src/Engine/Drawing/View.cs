using System.Numerics;

namespace Engine;

/// <summary>The window as the game knows it, and the way from its pixels to the world and back. Pixels count from the lower left corner.</summary>
public sealed class View
{
    internal View(Platform platform) { }

    /// <summary>Names of the drawing layers, back to front.</summary>
    public string[] SortingLayers { get; set; } = ["Default"];

    /// <summary>The window in pixels.</summary>
    public Vector2 Size => throw new NotImplementedException();

    /// <summary>The part of the window that nothing covers: in a window, all of it.</summary>
    public Bounds SafeArea => new(Vector2.Zero, Size);

    /// <summary>The camera that draws the world; the one made last.</summary>
    public Camera? Camera => throw new NotImplementedException();

    /// <summary>The part of the world that is in view: at least 19.2 x 10.8 units, more where the window is wider or higher.</summary>
    public Bounds Visible => throw new NotImplementedException();

    public Vector2 ToWorld(Vector2 pixels) => throw new NotImplementedException();
    public Vector2 ToPixels(Vector2 world) => throw new NotImplementedException();

    /// <summary>Puts together what is to be seen. <paramref name="share"/> says how far the moment lies between the last two updates.</summary>
    public DrawList Compose(float share = 1) => throw new NotImplementedException();
}
