using System.Numerics;

namespace Engine;

/// <summary>How a part stands apart from its drawing: moved, then turned and scaled about its joint.</summary>
/// <param name="Move">Pixels at 1080 lines, upwards.</param>
/// <param name="Turn">Degrees, counter-clockwise.</param>
/// <param name="Dissolve">How much of it has burnt away, 0 to 1.</param>
internal readonly record struct Pose(Vector2 Move, float Turn, Vector2 Scale, float Dissolve, bool IsHidden)
{
    public static readonly Pose AsDrawn = new(Vector2.Zero, 0, Vector2.One, 0, false);

    /// <summary>One movement laid over another.</summary>
    public static Pose operator +(in Pose a, in Pose b) =>
        new(a.Move + b.Move, a.Turn + b.Turn, a.Scale * b.Scale, a.Dissolve + b.Dissolve, a.IsHidden || b.IsHidden);

    /// <summary>What is hidden or seen changes at the end of the way.</summary>
    public static Pose Between(in Pose from, in Pose to, float share) => new(
        Vector2.Lerp(from.Move, to.Move, share), float.Lerp(from.Turn, to.Turn, share), Vector2.Lerp(from.Scale, to.Scale, share),
        float.Lerp(from.Dissolve, to.Dissolve, share), share < 1 ? from.IsHidden : to.IsHidden);

    /// <summary>From the part as drawn to the part as it stands, in the figure's coordinates.</summary>
    public Matrix3x2 About(Vector2 joint)
    {
        var (sin, cos) = MathF.SinCos(Turn * (MathF.PI / 180));
        var linear = new Matrix3x2(cos * Scale.X, sin * Scale.X, -sin * Scale.Y, cos * Scale.Y, 0, 0);
        linear.Translation = joint + Move - Vector2.Transform(joint, linear);
        return linear;
    }
}
