namespace Baker;

/// <summary>The words of a line: names, each followed by its values ("pan -20 low d3").</summary>
internal sealed class Words
{
    private readonly Dictionary<string, List<string>> values = [];

    public Words(IEnumerable<string> words)
    {
        var current = values[""] = [];
        foreach (var word in words)
        {
            if (char.IsLetter(word[0]) && !Pitch.IsNote(word)) values[word] = current = [];
            else current.Add(word);
        }
    }

    public IReadOnlyList<string> All(string name) => values.GetValueOrDefault(name) ?? [];

    public double Number(string name, double otherwise, int index = 0) => All(name).Count > index ? double.Parse(All(name)[index]) : otherwise;
}
