/*
 * Filters samples with six coefficients that the factory methods work out for the sample rate of
 * Wave.
 */
namespace Baker;

/// <summary>A second-order filter, by the formulas of the "audio EQ cookbook".</summary>
internal sealed class Filter(double b0, double b1, double b2, double a0, double a1, double a2)
{
    public static Filter HighPass(double hertz)
    {
        var (cos, alpha) = At(hertz, q: 0.707);
        return new((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Raises or lowers the surroundings of a frequency; a small q reaches far.</summary>
    public static Filter Bell(double hertz, double q, double decibels)
    {
        var (cos, alpha) = At(hertz, q);
        // Half the decibels, because the gain at the centre is a times a: alpha * a above, alpha /
        // a below.
        var a = Wave.Factor(decibels / 2);
        return new(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    /// <summary>
    /// The state starts from zero on each call, so channels don't disturb each other, but a signal
    /// passed in pieces would lose its tail at each cut.
    /// </summary>
    public float[] Apply(float[] samples)
    {
        double state1 = 0, state2 = 0;
        var filtered = new float[samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            var result = (b0 * samples[i] + state1) / a0;
            // Needs state2 from the previous sample, so it must come before the next line.
            state1 = b1 * samples[i] - a1 * result + state2;
            state2 = b2 * samples[i] - a2 * result;
            filtered[i] = (float)result;
        }
        return filtered;
    }

    private static (double Cos, double Alpha) At(double hertz, double q)
    {
        var (sin, cos) = Math.SinCos(2 * Math.PI * hertz / Wave.Rate);
        return (cos, sin / (2 * q));
    }
}
