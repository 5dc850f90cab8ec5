namespace Baker;

/// <summary>A harmony such as "Dm7" or "F/A": its tones within the octave, and the one in the bass.</summary>
internal sealed record Chord(double Start, int Bass, int[] Tones)
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["5"] = [0, 7],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["dim"] = [0, 3, 6],
        ["aug"] = [0, 4, 8],
    };

    public static Chord Read(string name, double start)
    {
        var parts = name.Split('/');
        var rootLength = parts[0].Length > 1 && parts[0][1] is 'b' or '#' ? 2 : 1;
        var root = Pitch.Class(parts[0][..rootLength]);
        var kind = Kinds[parts[0][rootLength..]];
        return new Chord(start, parts.Length > 1 ? Pitch.Class(parts[1]) : root, [.. kind.Select(step => (root + step) % 12)]);
    }

    /// <summary>The key of a step: R is the bass, Q the next tone a fourth or more above it, 1 2 3... are the tones upwards from the lowest key.</summary>
    public int Key(char step, int lowest)
    {
        var bass = lowest + (Bass - lowest % 12 + 12) % 12;
        return step switch
        {
            'R' => bass,
            'Q' => ToneFrom(bass + 5, 1),
            _ => ToneFrom(lowest, step - '0'),
        };
    }

    private int ToneFrom(int key, int count) => Enumerable.Range(key, 60).Where(k => Tones.Contains(k % 12)).ElementAt(count - 1);
}
