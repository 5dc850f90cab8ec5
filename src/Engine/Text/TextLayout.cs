using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A letter in its line, in canvas units. Without a font it is a carved one.</summary>
internal readonly record struct PlacedLetter(SKTypeface? Font, ushort Id, Vector2 Pen, int Line, int Run);

/// <summary>A stretch of a line that belongs to one run: a linked word, an icon.</summary>
internal readonly record struct PlacedRun(float From, float To, int Line, int Run);

/// <summary>A text in lines of a certain size. Knows nothing of colours and alignment, so a label can change them for free.</summary>
internal sealed class TextLayout
{
    /// <summary>What counts before lines are equally long: that no word is cut, that none is torn, that there are few lines, and that they end behind phrases.</summary>
    private const float CostOfCut = 1_000_000, CostOfTornWord = 20_000, CostOfLine = 1000, CostOfTornPhrase = 1;

    private readonly ShapedText text;
    private readonly List<Line> lines = [];

    /// <param name="size">The type size, or the height of a carved capital.</param>
    /// <param name="width">The room for a line; endless for a single one.</param>
    public TextLayout(ShapedText text, float size, float width)
    {
        (this.text, Size) = (text, size);
        var from = 0;
        do
        {
            var end = text.Plain.IndexOf('\n', from) is var at and >= 0 ? at + 1 : text.Plain.Length;
            if (!Cut(from, end, width / size, cutsWords: false)) CutsWords = Cut(from, end, width / size, cutsWords: true);
            from = end;
        }
        while (from < text.Plain.Length);
        Extent = new Vector2(lines.Max(l => l.Width), lines.Count * text.Pitch) * size;
    }

    public float Size { get; }
    public Vector2 Extent { get; }
    public int LineCount => lines.Count;

    /// <summary>A word was longer than a line and had to be cut where none may be.</summary>
    public bool CutsWords { get; private set; }

    public List<TextRun> Runs => text.Runs;
    public float Pitch => text.Pitch * Size;
    public float Capital => text.Capital * Size;

    public float WidthOf(int line) => lines[line].Width * Size;

    /// <summary>The text of a line as the player reads it.</summary>
    public string TextOf(int line) => text.Plain[lines[line].From..lines[line].To].TrimEnd() + (lines[line].HasHyphen ? "-" : "");

    public List<PlacedLetter> PlaceLetters()
    {
        List<PlacedLetter> placed = [];
        var next = 0;
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            for (; next < text.Letters.Count && text.Letters[next] is var letter && letter.At < line.To; next++)
                placed.Add(new PlacedLetter(letter.Font, letter.Id, (letter.Pen - new Vector2(line.Left, 0)) * Size, i, letter.Run));
            if (line.HasHyphen) placed.Add(new PlacedLetter(text.Hyphen.Font, text.Hyphen.Id, new Vector2(line.Width - text.Hyphen.Width, 0) * Size, i, placed[^1].Run));
        }
        return placed;
    }

    public List<PlacedRun> PlaceRuns()
    {
        List<PlacedRun> placed = [];
        var start = 0;
        for (var run = 0; run < text.Runs.Count; run++)
        {
            var end = start + (text.Runs[run].Icon is null ? text.Runs[run].Text.Length : 1);
            for (var i = 0; i < lines.Count; i++)
            {
                var (from, to) = (Math.Max(start, lines[i].From), Math.Min(end, lines[i].To));
                if (from < to) placed.Add(new PlacedRun((text.Edges[from] - lines[i].Left) * Size, (text.Edges[to] - lines[i].Left) * Size, i, run));
            }
            start = end;
        }
        return placed;
    }

    /// <summary>Cuts a paragraph into the lines that cost least. False when a word is longer than a line, and may not be cut.</summary>
    private bool Cut(int from, int to, float width, bool cutsWords)
    {
        if (WidthOf(from, to) <= width)
        {
            lines.Add(new Line(from, to, text.Edges[from], WidthOf(from, to), HasHyphen: false));
            return true;
        }
        var best = new (float Cost, int Start)[to - from + 1]; // of all lines up to this letter, and where the last one begins
        for (var end = from + 1; end <= to; end++)
        {
            best[end - from].Cost = float.PositiveInfinity;
            var kind = end == to ? LineBreak.Allowed : text.Breaks[end];
            if (kind == LineBreak.None && !cutsWords) continue;
            var cost = CostOfLine + kind switch { LineBreak.None => CostOfCut, LineBreak.InWord => CostOfTornWord, LineBreak.Allowed => 0, _ => CostOfTornPhrase };
            for (var start = end - 1; start >= from; start--)
            {
                var room = 1 - (WidthOf(start, end) + HyphenAt(end)) / width;
                if (room < 0 && !(cutsWords && start == end - 1)) break;
                var sum = best[start - from].Cost + cost + room * room;
                if (sum < best[end - from].Cost) best[end - from] = (sum, start);
            }
        }
        if (float.IsInfinity(best[^1].Cost)) return false;
        var first = lines.Count;
        for (var end = to; end > from; end = best[end - from].Start)
        {
            var start = best[end - from].Start;
            lines.Insert(first, new Line(start, end, text.Edges[start], WidthOf(start, end) + HyphenAt(end), HyphenAt(end) > 0));
        }
        return true;
    }

    private float HyphenAt(int end) => text.Breaks[end] == LineBreak.WithHyphen ? text.Hyphen.Width : 0;

    /// <summary>Blanks at the end of a line take no room.</summary>
    private float WidthOf(int from, int to)
    {
        while (to > from && text.Plain[to - 1] is ' ' or '\n') to--;
        return text.Edges[to] - text.Edges[from];
    }

    private readonly record struct Line(int From, int To, float Left, float Width, bool HasHyphen);
}
