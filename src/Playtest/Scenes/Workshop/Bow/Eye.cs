using System.Numerics;

namespace Playtest;

/// <summary>
/// Looks down on the archery ground from behind the archer, and tells where places in depth are seen. In depth X leads to the right, Y up and
/// Z away; the archer stands at 0.
/// </summary>
internal static class Eye
{
    /// <summary>Whatever is so far away is drawn in its own size.</summary>
    private const float Distance = 12;
    private const float Tilt = 22;

    private static readonly Quaternion turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, Tilt * MathF.PI / 180);
    private static readonly Vector3 place = new Vector3(0, 0, 5) - Vector3.Transform(new(0, 0, Distance), turn);

    /// <summary>A place as the eye has it: how far to its right, above it, and away from it.</summary>
    public static Vector3 See(Vector3 depth) => Vector3.Transform(depth - place, Quaternion.Inverse(turn));

    public static Vector2 ToScreen(Vector3 depth)
    {
        var seen = See(depth);
        return new Vector2(seen.X, seen.Y) * Distance / seen.Z;
    }

    public static float SizeAt(Vector3 depth) => Distance / See(depth).Z;

    /// <summary>What lies behind a place on the screen, at the distance of the own size.</summary>
    public static Vector3 ToDepth(Vector2 screen) => place + Across(screen, Distance);

    /// <summary>A way across the view, and away from the eye.</summary>
    public static Vector3 Across(Vector2 way, float away = 0) => Vector3.Transform(new(way, away), turn);
}
