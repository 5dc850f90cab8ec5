namespace Engine;

internal enum LineBreak : byte
{
    None,
    Allowed,
    WithHyphen,

    /// <summary>Allowed between Chinese or Japanese signs, between Thai words and behind a number, but a line that ends behind a phrase reads better.</summary>
    InPhrase,

    /// <summary>Allowed as well, but the line ends in the middle of a Japanese word.</summary>
    InWord,
}

/// <summary>
/// Knows where lines may end: at blanks; between Chinese and Japanese signs, best behind a phrase; between the words of Thai, which are written
/// without blanks; and at the joints of long German words. The words for that are listed in <c>content/words</c>. A number
/// stays with what it counts.
/// </summary>
internal sealed class WordBreaks
{
    private const int LongestThaiWord = 24;

    /// <summary>Signs that never begin a line, of which the first ones end a phrase, and signs that never end one.</summary>
    private const string Pauses = "、。，．：；？！）」』】〉》〕”’…,.:;!?)", Followers = Pauses + "・ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョヵヶ%", Leaders = "（「『【〈《〔“‘(";

    /// <summary>What ends a Japanese phrase even as a single sign behind a noun; other single signs belong to a verb.</summary>
    private const string Particles = "はがをにでとのもへや";

    /// <summary>What stands before a Japanese noun to be polite.</summary>
    private const string Honorifics = "おご";

    /// <summary>Repeats the Thai word before it. The blank behind it does not end a phrase.</summary>
    private const char Again = 'ๆ';

    /// <summary>Stands in the Thai list before words that count.</summary>
    private const string Counter = "0 ";

    private readonly Lazy<HashSet<string>> thaiWords = new(() => [.. ReadList("th").Select(static word => word.Replace(Counter, ""))]);
    private readonly Lazy<HashSet<string>> thaiCounters = new(() => [.. ReadList("th").Where(static word => word[0] == '0').Select(static word => word[Counter.Length..])]);
    private readonly Lazy<string[]> japaneseWords = new(static () => ReadList("ja"));
    private readonly Lazy<Dictionary<string, string>> germanWords = new(() => ReadList("de").ToDictionary(w => w.Replace("-", "")));

    /// <summary>For every letter: whether a line may end before it.</summary>
    public LineBreak[] Find(string text, string language)
    {
        var breaks = new LineBreak[text.Length + 1];
        for (var i = 1; i < text.Length; i++)
            if (MayEndBefore(text, i)) breaks[i] = EndsPhrase(text, i) ? LineBreak.Allowed : LineBreak.InPhrase;
        if (language == "ja") MarkJapanese(text, breaks);
        if (language is not ("th" or "de")) return breaks;

        for (var (from, end) = (0, 0); from < text.Length; from = end + 1)
        {
            end = from;
            while (end < text.Length && (language == "th" ? IsThai(text[end]) : char.IsLetter(text[end]))) end++;
            if (from == end) continue;
            if (language == "th") MarkThai(text, from, end, breaks);
            else MarkGerman(text.AsSpan(from, end - from), breaks.AsSpan(from));
        }
        return breaks;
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
                if (cost[start] + 1 < cost[end] && words.Contains(text.AsSpan(start, end - start).TrimEnd(Again))) (cost[end], from[end]) = (cost[start] + 1, start);
        }
        List<string> cut = [];
        for (var end = text.Length; end > 0; end = from[end]) cut.Add(text[from[end]..end]);
        cut.Reverse();
        return cut;
    }

    private static bool MayEndBefore(string text, int at)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (after is ' ' or '\n' || Followers.Contains(after) || Leaders.Contains(before)) return false;
        if (char.IsAsciiDigit(before) && IsWide(after) && !Leaders.Contains(after) || after == '+' && IsWide(before) && !Particles.Contains(before)) return false;
        if (IsKatakana(before) && IsKatakana(after)) return false;
        if (before == ' ' && char.IsAsciiDigit(after) && at > 1 && text[at - 2] == ':') return false;
        if (before is '-' or '–') return char.IsLetter(after) && !(at > 1 && char.IsAsciiDigit(text[at - 2]));
        return before is ' ' or '\n' || IsWide(before) || IsWide(after);
    }

    /// <summary>A phrase ends at punctuation, at a blank that joins nothing, and in Japanese where the signs of an ending are followed by those of a new word.</summary>
    private static bool EndsPhrase(string text, int at)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (before == ' ' && at > 1 && IsJoint(text[at - 2], after)) return false;
        if (!IsWide(before) && !IsWide(after) || before is ' ' or '\n' || Pauses.Contains(before) || Leaders.Contains(after)) return true;
        if (!IsHiragana(before) || IsHiragana(after) || Honorifics.Contains(before)) return false;
        return Particles.Contains(before) || at > 1 && IsHiragana(text[at - 2]);
    }

    /// <summary>Signs from China belong together, and hiragana that is no particle goes on with the word before it.</summary>
    private static bool TearsWord(char before, char after) =>
        Honorifics.Contains(before) || IsKanji(before) && IsKanji(after) || IsHiragana(after) && !Particles.Contains(after) && IsWide(before) && !Particles.Contains(before) && !Pauses.Contains(before);

    /// <summary>Whether a blank between these two stands inside a phrase: "4 turns", "Turns: 4".</summary>
    private static bool IsJoint(char before, char after) =>
        before == Again || before == ':' && char.IsAsciiDigit(after) || char.IsAsciiDigit(before) && char.IsLetter(after) && !IsThai(after);

    /// <summary>Keeps words whole. Most are known by their signs; the list has those that would be cut all the same.</summary>
    private void MarkJapanese(string text, LineBreak[] breaks)
    {
        for (var i = 1; i < text.Length; i++)
            if (breaks[i] == LineBreak.InPhrase && TearsWord(text[i - 1], text[i])) breaks[i] = LineBreak.InWord;
        foreach (var word in japaneseWords.Value)
            for (var at = text.IndexOf(word, StringComparison.Ordinal); at >= 0; at = text.IndexOf(word, at + 1, StringComparison.Ordinal))
                for (var i = at + 1; i < at + word.Length; i++)
                    if (breaks[i] != LineBreak.None) breaks[i] = LineBreak.InWord;
    }

    private void MarkThai(string text, int from, int end, LineBreak[] breaks)
    {
        var words = CutThai(text[from..end]);
        var at = from;
        foreach (var word in words)
        {
            if (at > from) breaks[at] = LineBreak.InPhrase;
            at += word.Length;
        }
        if (from >= 2 && text[from - 1] == ' ' && char.IsAsciiDigit(text[from - 2]) && thaiCounters.Value.Contains(words[0])) breaks[from] = LineBreak.None;
        if (text.AsSpan(end) is [' ', >= '0' and <= '9' or ShapedText.IconSign, ..]) breaks[end + 1] = LineBreak.None;
    }

    private void MarkGerman(ReadOnlySpan<char> word, Span<LineBreak> breaks)
    {
        if (!germanWords.Value.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(word, out var parts)) return;
        var at = 0;
        foreach (var letter in parts)
            if (letter == '-') breaks[at] = LineBreak.WithHyphen;
            else at++;
    }

    /// <summary>Chinese and Japanese signs, which need no blanks between them.</summary>
    internal static bool IsWide(char letter) => letter is >= '\u3000' and < '\ua000' or >= '\uff00' and < '\ufff0';

    /// <summary>They write words from abroad, which stay whole like those of English.</summary>
    private static bool IsKatakana(char letter) => letter is >= '\u30a1' and <= '\u30fa' or 'ー';

    private static bool IsHiragana(char letter) => letter is >= '\u3041' and <= '\u309f';

    private static bool IsKanji(char letter) => letter is >= '\u4e00' and <= '\u9fff';

    private static bool IsThai(char letter) => letter is >= '\u0e01' and <= '\u0e4e';

    private static string[] ReadList(string language)
    {
        var path = Path.Combine(Running.Assets.ContentFolder, "words", language + ".txt");
        if (File.Exists(path)) return File.ReadAllLines(path);
        Running.Log.Error($"[WordBreaks] {path} is missing: lines will end in the middle of words.");
        return [];
    }
}
