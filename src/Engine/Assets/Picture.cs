using System.Numerics;

namespace Engine;

/// <summary>A drawing, or one moving part of it, as it lies in an atlas. The same name always gives the same object.</summary>
public sealed class Picture
{
    internal Picture(string name, Vector2 size, Vector2 pivot) => (Name, Size, Pivot) = (name, size, pivot);

    public string Name { get; }

    /// <summary>The size of the whole drawing in pixels at 1080 lines, with the air around it; 100 are one unit of the world.</summary>
    public Vector2 Size { get; }

    /// <summary>The point that stands on the object's place, from 0,0 (lower left) to 1,1.</summary>
    public Vector2 Pivot { get; }
}
