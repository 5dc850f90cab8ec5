using System.Numerics;

namespace Engine;

/// <summary>Angles in degrees, counter-clockwise from the right.</summary>
public static class Angle
{
    public static Vector2 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector2(cos, sin);
    }

    /// <summary>The angle of a direction, from -180 to 180.</summary>
    public static float Of(Vector2 direction) => MathF.Atan2(direction.Y, direction.X) * (180 / MathF.PI);

    /// <summary>The shortest turn from one angle to another, from -180 to 180.</summary>
    public static float Between(float from, float to) => MathF.IEEERemainder(to - from, 360);
}
