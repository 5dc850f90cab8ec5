namespace Baker;

/// <summary>Notes by name: "a4" is key 69; "eb3" and "f#5" work too.</summary>
internal static class Pitch
{
    public static bool IsNote(string word) =>
        word is [>= 'a' and <= 'g', >= '0' and <= '9'] or [>= 'a' and <= 'g', 'b' or '#', >= '0' and <= '9'];

    public static int Key(string note) => 12 * (note[^1] - '0' + 1) + Class(note[..^1]);

    public static double Hertz(string note) => 440 * Math.Pow(2, (Key(note) - 69) / 12.0);

    /// <summary>The place of a letter such as "c", "eb" or "F#" within the octave, in semitones.</summary>
    public static int Class(string letter)
    {
        var white = "c.d.ef.g.a.b".IndexOf(char.ToLowerInvariant(letter[0]));
        return letter.Length == 1 ? white : letter[1] == '#' ? white + 1 : white - 1;
    }
}
