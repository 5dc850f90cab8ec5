namespace Baker;

/// <summary>What rings or rustles when a thing is touched: the layers of an <see cref="Effect"/>.</summary>
internal static class Resonance
{
    /// <summary>The partials of struck things: frequency, strength and duration relative to the first.</summary>
    private static readonly Dictionary<string, (double Ratio, double Level, double Fall)[]> Bodies = new()
    {
        ["tone"] = [(1, 1, 1)],
        ["reed"] = [(1, 0.6, 1), (2, 0.8, 1), (3, 1, 0.9), (4, 0.5, 0.8), (5, 0.35, 0.7), (7, 0.2, 0.6), (9, 0.12, 0.5)],
        ["string"] = [(1, 1, 1), (2, 0.7, 0.7), (3, 0.5, 0.5), (4.01, 0.3, 0.35), (5.02, 0.2, 0.25), (6.04, 0.12, 0.2)],
        ["wood"] = [(1, 1, 1), (2.76, 0.5, 0.5), (5.4, 0.25, 0.3)],
        ["bell"] = [(1, 1, 1), (2, 0.35, 0.6), (3.01, 0.16, 0.4), (5.4, 0.1, 0.12)],
        ["metal"] = [(1, 1, 1), (1.48, 0.6, 0.8), (2.13, 0.5, 0.9), (2.83, 0.35, 0.6), (4.1, 0.25, 0.4)],
        ["skin"] = [(1, 1, 1), (1.59, 0.7, 0.7), (2.14, 0.5, 0.5), (2.65, 0.35, 0.4), (3.6, 0.25, 0.25)],
    };

    public static void AddBody(Span<float> target, Words layer, double hertz, string body)
    {
        foreach (var (ratio, level, fall) in Bodies[body])
        {
            double phase = 0;
            Add(target, layer, tone => level * Math.Sin(2 * Math.PI * (phase += tone / Wave.Rate)), hertz * ratio, fall);
        }
    }

    /// <summary>Noise around a frequency; "grain" breaks it into so many crackles a second, as paper does.</summary>
    public static void AddNoise(Span<float> target, Words layer, double hertz, Random random)
    {
        double low = 0, band = 0, crackle = 1;
        double grain = layer.Number("grain", 0) / Wave.Rate, damping = 1 / layer.Number("q", 1);
        Add(target, layer, Rustle, hertz, fallFactor: 1);

        double Rustle(double centre)
        {
            var tuning = Math.Tan(Math.PI * Math.Min(18000, centre) / Wave.Rate);
            if (grain > 0) crackle = random.NextDouble() < grain ? 0.3 + random.NextDouble() : crackle * 0.994;
            var pass = (band + tuning * (random.NextDouble() * 2 - 1 - low)) / (1 + tuning * (tuning + damping));
            low += 2 * tuning * pass;
            band = 2 * pass - band;
            return damping * pass * crackle;
        }
    }

    /// <summary>Adds a source. Its volume rises evenly, holds, and falls by 60 decibels; "to 2 glide .1" doubles its frequency within 0.1 s.</summary>
    private static void Add(Span<float> target, Words layer, Func<double, double> source, double hertz, double fallFactor)
    {
        double rise = layer.Number("rise", 0.001), hold = layer.Number("hold", 0), fall = layer.Number("fall", 0.2) * fallFactor;
        double to = layer.Number("to", 1), glide = layer.Number("glide", 0.1), waver = layer.Number("waver", 0);
        var level = layer.Number("level", 1);
        for (var i = 0; i < target.Length; i++)
        {
            var time = (double)i / Wave.Rate;
            var volume = level * Math.Min(1, time / rise) * Math.Exp(-6.9 * Math.Max(0, time - rise - hold) / fall);
            target[i] += (float)(volume * source(hertz * Math.Pow(to, Math.Min(1, time / glide)) * (1 + waver * Math.Sin(38 * time))));
        }
    }
}
