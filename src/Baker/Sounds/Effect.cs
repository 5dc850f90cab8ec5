namespace Baker;

/// <summary>A short sound made of layers, from a recipe in effects/*.txt.</summary>
internal sealed class Effect(string name, Words options)
{
    private const int LongestSeconds = 5;

    private readonly List<(string Kind, Words Options)> layers = [];

    public static List<Effect> ReadAll(string path)
    {
        List<Effect> effects = [];
        foreach (var line in File.ReadLines(path).Where(static l => l != "" && l[0] != '#'))
        {
            var words = line.Replace("]", " ").Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0][0] == '[') effects.Add(new Effect(words[0][1..], new Words(words[1..])));
            else effects[^1].layers.Add((words[0], new Words(words)));
        }
        return effects;
    }

    /// <summary>The clips of the effect: one, or one for each of its "steps", which are semitones.</summary>
    public IEnumerable<(string Name, Wave Wave)> Clips()
    {
        var steps = options.All("steps");
        return steps.Count == 0
            ? [(name, Render(0, new Random(0)))]
            : steps.Select((step, number) => ($"{name}-{number + 1}", Render(double.Parse(step), new Random(number))));
    }

    private Wave Render(double step, Random random)
    {
        var samples = new float[LongestSeconds * Wave.Rate];
        foreach (var (kind, layer) in layers)
        {
            var at = layer.Number("at", 0);
            foreach (var value in layer.All(kind)) // the values of a layer sound one after the other
            {
                var hertz = Math.Pow(2, step / 12) * (Pitch.IsNote(value) ? Pitch.Hertz(value) : double.Parse(value));
                var target = samples.AsSpan((int)(at * Wave.Rate));
                if (kind == "noise") Resonance.AddNoise(target, layer, hertz, random);
                else Resonance.AddBody(target, layer, hertz, kind);
                at += layer.Number("every", 0);
            }
        }
        AddRoom(samples, options.Number("room", 0.1));
        return new Wave([samples]).Through(Filter.HighPass(90)).Level(options.Number("loud", -18), seconds: 0.1).Limit(-4).Trim();
    }

    /// <summary>A small room: the sound comes back from hundreds of places, later, softer and duller.</summary>
    private static void AddRoom(float[] samples, double level)
    {
        var walls = new Random(1);
        float[] dull = [.. samples];
        for (var i = 1; i < dull.Length; i++) dull[i] = dull[i - 1] + 0.4f * (dull[i] - dull[i - 1]);
        for (var echo = 0; echo < 700; echo++)
        {
            var distance = walls.NextDouble();
            var delay = (int)((0.006 + 0.6 * distance) * Wave.Rate);
            var gain = (float)(level * Math.Exp(-6.9 * distance) * (walls.Next(2) - 0.5) * 0.4);
            for (var i = delay; i < samples.Length; i++) samples[i] += gain * dull[i - delay];
        }
    }
}
