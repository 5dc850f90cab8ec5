using System.Numerics;

namespace Engine;

/// <summary>The first touch of two solid colliders, seen by one of them. The normal points towards the receiver.</summary>
public readonly record struct Contact(Collider Other, Vector2 Point, Vector2 Normal);

/// <summary>What a ray met, by distance from its start.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);

/// <summary>An upright box.</summary>
public readonly record struct Bounds(Vector2 Min, Vector2 Max)
{
    public Vector2 Center => (Min + Max) / 2;
    public Vector2 Size => Max - Min;
    public static Bounds Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);
    public bool Contains(Vector2 place) => place.X >= Min.X && place.X <= Max.X && place.Y >= Min.Y && place.Y <= Max.Y;

    /// <summary>The upright box around this one after it was moved, turned and scaled.</summary>
    public Bounds Through(in Matrix3x2 change)
    {
        var half = Size / 2;
        var reach = new Vector2(
            MathF.Abs(half.X * change.M11) + MathF.Abs(half.Y * change.M21),
            MathF.Abs(half.X * change.M12) + MathF.Abs(half.Y * change.M22));
        var middle = Vector2.Transform(Center, change);
        return new Bounds(middle - reach, middle + reach);
    }

    public Bounds With(Bounds other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    /// <summary>The upright box around this one after it has been moved, turned and scaled.</summary>
    public Bounds Through(Matrix3x2 matrix)
    {
        Vector2 a = Vector2.Transform(Min, matrix), b = Vector2.Transform(Max, matrix);
        Vector2 c = Vector2.Transform(new Vector2(Min.X, Max.Y), matrix), d = Vector2.Transform(new Vector2(Max.X, Min.Y), matrix);
        return new Bounds(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
