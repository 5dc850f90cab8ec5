namespace Baker;

/// <summary>A note as written: start and length in beats, strength 0 to 127.</summary>
internal sealed record Note(Instrument Instrument, int Key, double Start, double Strength, bool Slides)
{
    public double Length { get; set; }
}

/// <summary>A part of a score's form: a row of chords, and a line for each voice that plays.</summary>
internal sealed class Section(Score score, double tempo, double endTempo, Dictionary<string, List<string>> lines)
{
    private static readonly string[] Strengths = ["ppp", "pp", "p", "mp", "mf", "f", "ff"];

    public double Tempo => tempo;
    public double EndTempo => endTempo;
    public Dictionary<string, List<string>> Lines => lines;
    public double Beats => Bars(lines["chords"]).Count * score.BeatsPerBar;

    public IEnumerable<Note> Notes()
    {
        var chords = Chords();
        return lines.Where(static l => l.Key != "chords" && l.Value[0] != "silent").SelectMany(l => Notes(score.Instruments[l.Key], l.Value, chords));
    }

    private List<Chord> Chords()
    {
        List<Chord> chords = [];
        foreach (var (number, bar) in Bars(lines["chords"]).Index())
            foreach (var (place, name) in bar.Index())
                chords.Add(Chord.Read(name, score.BeatsPerBar * (number + (double)place / bar.Length)));
        return chords;
    }

    /// <summary>The notes of one line. A line that is shorter than the row of chords starts again.</summary>
    private List<Note> Notes(Instrument instrument, List<string> line, List<Chord> chords)
    {
        double[] strength = [.. line[0].Split("..").Select(static word => 20.0 + 15 * Array.IndexOf(Strengths, word))];
        var bars = Bars(line[1..]);
        List<Note> notes = [];
        var sounding = 0;
        for (var bar = 0; bar < Beats / score.BeatsPerBar; bar++) AddSteps(bars[bar % bars.Count], bar * score.BeatsPerBar, score.BeatsPerBar);
        return notes;

        // The steps share their time equally: '-' holds what sounds, '.' is silence, "a_b" puts two steps in the time of one, "a+b" are notes together.
        void AddSteps(string[] steps, double start, double length)
        {
            var share = length / steps.Length;
            foreach (var step in steps)
            {
                if (step.Contains('_'))
                {
                    AddSteps(step.Split('_'), start, share);
                }
                else if (step == "-")
                {
                    foreach (var note in notes[^sounding..]) note.Length += share;
                }
                else
                {
                    string[] keys = step == "." ? [] : step.Split('+');
                    var chord = chords.Last(c => c.Start <= start + 0.001);
                    var level = strength[0] + (strength[^1] - strength[0]) * start / Beats;
                    notes.AddRange(keys.Select(key => ReadNote(key, instrument, chord, start, level) with { Length = share }));
                    sounding = keys.Length;
                }
                start += share;
            }
        }
    }

    /// <summary>"a4" and "3" are notes, "x" is a stroke; ! makes it stronger, ? softer, ~ slides into it.</summary>
    private static Note ReadNote(string word, Instrument instrument, Chord chord, double start, double strength)
    {
        var plain = word.TrimEnd('!', '?', '~');
        var key = plain == "x" ? instrument.Lowest : Pitch.IsNote(plain) ? Pitch.Key(plain) : chord.Key(plain.Single(), instrument.Lowest);
        var accent = word.Contains('!') ? 16 : word.Contains('?') ? -16 : 0;
        return new Note(instrument, key, start, strength + accent, word.EndsWith('~'));
    }

    private static List<string[]> Bars(IEnumerable<string> line) =>
        [.. string.Join(' ', line).Split('|').Select(static bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
}
