using System.Numerics;

namespace Engine;

/// <summary>An upright box.</summary>
public readonly record struct Bounds(Vector2 Min, Vector2 Max)
{
    public Vector2 Center => (Min + Max) / 2;
    public Vector2 Size => Max - Min;
    public static Bounds Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);
    public bool Contains(Vector2 place) => place.X >= Min.X && place.X <= Max.X && place.Y >= Min.Y && place.Y <= Max.Y;

    public Bounds With(Bounds other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    /// <summary>What of it lies inside a frame; of one that lies outside altogether, the part of the frame's edge that is nearest.</summary>
    public Bounds Within(Bounds frame) => new(Vector2.Clamp(Min, frame.Min, frame.Max), Vector2.Clamp(Max, frame.Min, frame.Max));

    /// <summary>The upright box around this one after it has been moved, turned and scaled.</summary>
    public Bounds Through(in Matrix3x2 matrix)
    {
        Vector2 a = Vector2.Transform(Min, matrix), b = Vector2.Transform(Max, matrix);
        Vector2 c = Vector2.Transform(new Vector2(Min.X, Max.Y), matrix), d = Vector2.Transform(new Vector2(Max.X, Min.Y), matrix);
        return new Bounds(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
