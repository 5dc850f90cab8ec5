using System.Text;

namespace Engine;

/// <summary>
/// Marks where lines may end in languages whose writing does not show it: between the words of Thai, at the joints of long
/// German words, and in Korean at blanks only. The words are listed in <c>content/words</c>.
/// </summary>
internal sealed class WordBreaks
{
    public const char Allowed = '\u200b', Forbidden = '\u2060', Hyphen = '\u00ad';

    private const int LongestThaiWord = 24;

    private readonly Lazy<HashSet<string>> thaiWords = new(() => [.. ReadList("th")]);
    private readonly Lazy<Dictionary<string, string>> germanWords =
        new(() => ReadList("de").ToDictionary(w => w.Replace("-", ""), w => w.Replace('-', Hyphen)));

    /// <summary>The same runs, with invisible signs in their texts.</summary>
    public List<TextRun> Mark(List<TextRun> runs, string language)
    {
        if (language is not ("th" or "ko" or "de")) return runs;
        var whole = string.Concat(runs.Select(r => r.Text));
        var marks = new char[whole.Length + 1];
        if (language == "th") MarkThai(whole, marks);
        else if (language == "ko") MarkKorean(whole, marks);
        else MarkGerman(whole, marks);

        List<TextRun> marked = [];
        var at = 0;
        foreach (var run in runs)
        {
            var text = new StringBuilder();
            foreach (var letter in run.Text)
            {
                if (marks[at] != 0) text.Append(marks[at]);
                text.Append(letter);
                at++;
            }
            marked.Add(run with { Text = text.ToString() });
        }
        return marked;
    }

    /// <summary>Cuts a stretch of Thai into its words: the fewest that cover it. Letters that belong to no known word stand alone.</summary>
    internal List<string> CutThai(string text)
    {
        const int Unknown = 1000;
        var words = thaiWords.Value.GetAlternateLookup<ReadOnlySpan<char>>();
        var cost = new int[text.Length + 1];
        var from = new int[text.Length + 1];
        for (var end = 1; end <= text.Length; end++)
        {
            (cost[end], from[end]) = (cost[end - 1] + Unknown, end - 1);
            for (var start = Math.Max(0, end - LongestThaiWord); start < end; start++)
                if (cost[start] + 1 < cost[end] && words.Contains(text.AsSpan(start, end - start).TrimEnd('ๆ'))) (cost[end], from[end]) = (cost[start] + 1, start);
        }
        List<string> cut = [];
        for (var end = text.Length; end > 0; end = from[end]) cut.Add(text[from[end]..end]);
        cut.Reverse();
        return cut;
    }

    private void MarkThai(string text, char[] marks)
    {
        for (var at = 0; at < text.Length; at++)
        {
            var end = at;
            while (end < text.Length && IsThai(text[end])) end++;
            if (end == at) continue;
            foreach (var word in CutThai(text[at..end]))
            {
                if (at > 0 && IsThai(text[at - 1])) marks[at] = Allowed;
                at += word.Length;
            }
        }
    }

    private static void MarkKorean(string text, char[] marks)
    {
        for (var i = 1; i < text.Length; i++)
            if ((IsHangul(text[i]) || IsHangul(text[i - 1])) && !char.IsWhiteSpace(text[i]) && !char.IsWhiteSpace(text[i - 1])) marks[i] = Forbidden;
    }

    private void MarkGerman(string text, char[] marks)
    {
        for (var at = 0; at < text.Length; at++)
        {
            var end = at;
            while (end < text.Length && char.IsLetter(text[end])) end++;
            if (germanWords.Value.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text.AsSpan(at, end - at), out var parts))
                foreach (var part in parts.Split(Hyphen))
                {
                    if (at > 0 && char.IsLetter(text[at - 1])) marks[at] = Hyphen;
                    at += part.Length;
                }
            at = end;
        }
    }

    private static bool IsThai(char letter) => letter is >= '\u0e01' and <= '\u0e4e';
    private static bool IsHangul(char letter) => letter is >= '\uac00' and <= '\ud7a3';

    private static string[] ReadList(string language)
    {
        var path = Path.Combine(Running.Assets.ContentFolder, "words", language + ".txt");
        if (File.Exists(path)) return File.ReadAllLines(path);
        Running.Log.Error($"[WordBreaks] {path} is missing: lines will end in the middle of words.");
        return [];
    }
}
