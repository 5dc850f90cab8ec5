using System.Numerics;

namespace Engine;

/// <summary>The window as the game knows it, and the way from its pixels to the world and back. Pixels count from the lower left corner.</summary>
public sealed class View
{
    internal View(Platform platform) { }

    /// <summary>Names of the drawing layers, back to front.</summary>
    public string[] SortingLayers { get; set; } = ["Default"];

    public Vector2 Size => throw new NotImplementedException();

    /// <summary>The camera that draws the world; the one made last.</summary>
    public Camera? Camera => throw new NotImplementedException();

    public Vector2 ToWorld(Vector2 pixels) => throw new NotImplementedException();
    public Vector2 ToPixels(Vector2 world) => throw new NotImplementedException();
}
