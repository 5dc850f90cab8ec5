/*
 * Turns the share of a movement's time into the share of its way through one formula per curve.
 * Nothing is stored or clamped: a time above 1 makes InCirc NaN, so callers keep it within 0 to 1.
 */
namespace Engine;

public enum Ease
{
    /// <summary>
    /// OutQuad stands first, so it is what an unset field of this type holds.
    /// </summary>
    OutQuad, Linear,
    InSine, OutSine, InOutSine,
    InQuad, InCubic, OutCubic, InQuart, OutQuart, OutQuint,
    InExpo, InCirc,
    InBack, OutBack, InOutBack,
    OutBounce,
}

public static class Easing
{
    /// <summary>
    /// Makes InBack dip to about -0.1 near t = 0.42 before it rises to 1.
    /// </summary>
    private const float Overshoot = 1.70158f;

    /// <summary>How far a movement has come (0 to 1, the back eases leave that range) after the share <paramref name="t"/> of its time.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => t * t,
        Ease.OutQuad => 1 - (1 - t) * (1 - t),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => 1 - MathF.Pow(1 - t, 3),
        Ease.InQuart => t * t * t * t,
        Ease.OutQuart => 1 - MathF.Pow(1 - t, 4),
        Ease.OutQuint => 1 - MathF.Pow(1 - t, 5),
        Ease.InExpo => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10),
        Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutBack => 1 - At(Ease.InBack, 1 - t),
        Ease.InOutBack => t < 0.5f ? InOutBackHalf(2 * t) / 2 : 1 - InOutBackHalf(2 - 2 * t) / 2,
        Ease.OutBounce => Bounce(t),
        _ => throw new ArgumentOutOfRangeException(nameof(ease)),
    };

    private static float InOutBackHalf(float t)
    {
        // The caller halves the result, so the pull is widened to keep a dip of about 0.1.
        const float Wide = Overshoot * 1.525f;
        return t * t * ((Wide + 1) * t - Wide);
    }

    private static float Bounce(float t)
    {
        // Height equals Width squared, so each arc meets the next at exactly 1. The assignment
        // inside an arm shifts t for both factors: at t = 1 the last gives 0.015625 + 0.984375.
        const float Height = 7.5625f, Width = 2.75f;
        return t switch
        {
            < 1 / Width => Height * t * t,
            < 2 / Width => Height * (t -= 1.5f / Width) * t + 0.75f,
            < 2.5f / Width => Height * (t -= 2.25f / Width) * t + 0.9375f,
            _ => Height * (t -= 2.625f / Width) * t + 0.984375f,
        };
    }
}
