namespace Engine;

/// <summary>The game's two ways to round. Which one applies is part of the rules; a bare <c>Math.Round</c> would hide it.</summary>
public static class Rounding
{
    /// <summary>Half away from zero: what a ratio makes of damage, shield or power.</summary>
    public static int RoundAway(float value) => Saturate(MathF.Round(value, MidpointRounding.AwayFromZero));

    /// <summary>Half to the even neighbour: prices, folds, percentages.</summary>
    public static int RoundEven(float value) => Saturate(MathF.Round(value, MidpointRounding.ToEven));

    /// <summary>A sum that cannot run over: the largest or smallest number stands for all beyond it.</summary>
    public static int Saturate(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);

    private static int Saturate(float value) => value switch
    {
        >= int.MaxValue => int.MaxValue,
        <= int.MinValue => int.MinValue,
        float.NaN => 0,
        _ => (int)value,
    };
}
