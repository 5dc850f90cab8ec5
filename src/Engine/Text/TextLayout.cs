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
    /// <summary>What a last line of Chinese or Japanese needs at least, in signs: one alone looks forgotten.</summary>
    private const float Company = 2.9f;

    /// <summary>How full a line is at least that ends early, behind a phrase. Sometimes the one choice saves more phrases, sometimes the other.</summary>
    private static readonly float[] fullness = [0.5f, 0.7f, 0.85f, 0.3f];

    private readonly ShapedText text;
    private readonly List<Line> lines;

    /// <param name="size">The type size, or the height of a carved capital.</param>
    /// <param name="width">The room for a line; endless for a single one.</param>
    public TextLayout(ShapedText text, float size, float width)
    {
        (this.text, Size) = (text, size);
        lines = Cut(width / size, 1);
        foreach (var least in fullness)
        {
            if (BrokenPhrases == 0) break;
            if (Cut(width / size, least) is var other && other.Count <= lines.Count && BrokenIn(other) < BrokenPhrases) lines = other;
        }
        Extent = new Vector2(lines.Max(l => l.Width), lines.Count * text.Pitch) * size;
    }

    public float Size { get; }
    public Vector2 Extent { get; }
    public int LineCount => lines.Count;

    /// <summary>A word was longer than a line and had to be cut where none may be.</summary>
    public bool CutsWords { get; private set; }

    /// <summary>The lines that end in the midst of a phrase.</summary>
    public int BrokenPhrases => BrokenIn(lines);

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

    private int BrokenIn(List<Line> lines) => lines.Count(line => text.Breaks[line.To] == LineBreak.InPhrase);

    /// <summary>Fills each line as far as it goes and ends it at the last place where it may end, or behind a phrase once it is full enough.</summary>
    private List<Line> Cut(float width, float fullEnough)
    {
        List<Line> lines = [];
        var (plain, edges, breaks) = (text.Plain, text.Edges, text.Breaks);
        var from = 0;
        var (last, phrase) = (-1, -1);
        for (var at = 1; at <= plain.Length; at++)
        {
            if (Width(from, at) > width)
            {
                if (last < 0) CutsWords = true;
                if (phrase > 0 && Width(from, phrase) >= fullEnough * width) last = phrase;
                var to = last > 0 ? last : Math.Max(from + 1, at - 1);
                End(to);
                at = to;
                continue;
            }
            if (at == plain.Length) break;
            if (plain[at - 1] == '\n') EndParagraph(at);
            else if (breaks[at] == LineBreak.Allowed) last = phrase = at;
            else if (breaks[at] == LineBreak.InPhrase || breaks[at] == LineBreak.WithHyphen && Width(from, at) + text.Hyphen.Width <= width) last = at;
        }
        EndParagraph(plain.Length);
        return lines;

        void EndParagraph(int to)
        {
            if (from > 0 && from < to && WordBreaks.IsWide(plain[from]) && plain[from - 1] != '\n' && Width(from, to) < Company) TakeFromLineBefore(to);
            End(to);
        }

        void TakeFromLineBefore(int to)
        {
            var before = lines[^1];
            var start = from - 1;
            while (start > before.From && (breaks[start] is LineBreak.None || Width(start, to) < Company)) start--;
            if (start == before.From || Width(start, to) > width) return;
            lines[^1] = before with { To = start, Width = Width(before.From, start) };
            from = start;
        }

        void End(int to)
        {
            var hasHyphen = to < breaks.Length && to == last && breaks[to] == LineBreak.WithHyphen;
            lines.Add(new Line(from, to, edges[from], Width(from, to) + (hasHyphen ? text.Hyphen.Width : 0), hasHyphen));
            (from, last, phrase) = (to, -1, -1);
        }

        // Blanks at the end of a line take no room.
        float Width(int from, int to)
        {
            while (to > from && plain[to - 1] is ' ' or '\n') to--;
            return edges[to] - edges[from];
        }
    }

    private readonly record struct Line(int From, int To, float Left, float Width, bool HasHyphen);
}
