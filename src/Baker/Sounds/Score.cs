namespace Baker;

/// <summary>One voice of the orchestra, from a line such as "koto = 107 low d3 pan -20".</summary>
internal sealed record Instrument(string Name, int Channel, int Program, Words Options)
{
    public const int DrumChannel = 9;

    public bool IsDrum => Channel == DrumChannel;

    /// <summary>The key from which the tones of a chord are counted; for a drum, the drum itself.</summary>
    public int Lowest => IsDrum ? Program : Pitch.Key(Options.All("low").FirstOrDefault("c3"));
}

/// <summary>A piece of music, read from scores/*.txt.</summary>
internal sealed class Score
{
    private readonly Dictionary<string, Section> sections = [];
    private readonly List<string> form = [];
    private List<string> line = [];

    public Score(string path)
    {
        foreach (var (number, text) in File.ReadLines(path).Index())
        {
            if (text == "" || text[0] == '#') continue;
            try
            {
                Read(text.Replace("|", " | ").Replace("]", " ").Split(' ', StringSplitOptions.RemoveEmptyEntries));
            }
            catch (Exception fault)
            {
                throw new FormatException($"{path}({number + 1}): cannot read \"{text}\"", fault);
            }
        }
    }

    public Words Options { get; private set; } = new([]);
    public Dictionary<string, Instrument> Instruments { get; } = [];
    public IEnumerable<Section> Form => form.Select(name => sections[name]);
    public int BeatsPerBar => (int)Options.Number("meter", 4);

    private void Read(string[] words)
    {
        if (words[0] == "|") line.AddRange(words);
        else if (words[0][0] == '[') AddSection(words[0][1..], words[1..]);
        else if (words[0] == "order") form.AddRange(words[1..]);
        else if (words[1] == "=") AddInstrument(words[0], new Words(words[2..]));
        else if (sections.Count == 0) Options = new Words(words);
        else sections.Values.Last().Lines[words[0]] = line = [.. words[1..]];
    }

    private void AddInstrument(string name, Words options)
    {
        var isDrum = options.All("drum").Count > 0;
        var nextChannel = Instruments.Count + (Instruments.Count < Instrument.DrumChannel ? 0 : 1);
        var program = (int)options.Number(isDrum ? "drum" : "", 0);
        Instruments[name] = new Instrument(name, isDrum ? Instrument.DrumChannel : nextChannel, program, options);
    }

    /// <summary>"[b = a]" begins with all lines of section a; the lines that follow replace them.</summary>
    private void AddSection(string name, string[] words)
    {
        var model = words is ["=", var other, ..] ? sections[other] : null;
        var options = new Words(words[(model is null ? 0 : 2)..]);
        var tempo = options.Number("tempo", Options.Number("tempo", 100));
        sections[name] = new Section(this, tempo, options.Number("tempo", tempo, index: 1), new(model?.Lines ?? []));
    }
}
