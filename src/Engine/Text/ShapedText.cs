using System.Numerics;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>A letter as it stands in a text set in one endless line at a size of 1. Without a font it is a carved one.</summary>
/// <param name="At">The place of the letter in the plain text.</param>
internal readonly record struct ShapedLetter(SKTypeface? Font, ushort Id, Vector2 Pen, int At, int Run);

/// <summary>
/// A text whose letters have been set side by side, in one line and at a size of 1. Lines of any size and width are cut from it
/// without asking the fonts again.
/// </summary>
internal sealed class ShapedText
{
    /// <summary>How wide an icon is.</summary>
    public const float IconWidth = 1.25f;

    /// <summary>Between a word and the icon behind it.</summary>
    private const float IconGap = 0.25f;

    /// <summary>Stands in the plain text where an icon is drawn.</summary>
    public const char IconSign = '\ufffc';

    private float end;

    /// <summary>Running text.</summary>
    public ShapedText(List<TextRun> runs, string language, bool isBold, WordBreaks breaks) : this(runs)
    {
        Pitch = language == "th" ? 1.6f : 1.36f;
        Capital = 0.714f;
        Breaks = breaks.Find(Plain, language);
        var own = Fonts.Of(language, isBold);
        Hyphen = (own.Face, own.Unit.GetGlyph('-'), own.Unit.MeasureText("-"));

        var at = 0;
        for (var i = 0; i < runs.Count; i++)
        {
            if (runs[i].Icon is not null) AddIcon(ref at);
            else AddWritten(runs[i].Text, language, isBold || runs[i].IsBold, i, ref at);
        }
        Edges[at] = end;
    }

    /// <summary>Drawn capitals.</summary>
    public ShapedText(List<TextRun> runs, CarvedLetters carved) : this(runs)
    {
        IsCarved = true;
        Pitch = 1.4f;
        Capital = 1;
        Breaks = new LineBreak[Plain.Length + 1];

        var at = 0;
        for (var i = 0; i < runs.Count; i++)
        {
            if (runs[i].Icon is not null) AddIcon(ref at);
            foreach (var letter in runs[i].Text)
            {
                var capital = CarvedLetters.Capital(letter);
                if (capital != ' ') Letters.Add(new ShapedLetter(null, capital, new Vector2(end, 0), at, i));
                Edges[at++] = end;
                end += carved.Advance(capital) / CarvedLetters.Height;
            }
        }
        Edges[at] = Math.Max(0, end - CarvedLetters.Gap / CarvedLetters.Height);
    }

    private ShapedText(List<TextRun> runs)
    {
        Runs = runs;
        Plain = string.Concat(runs.Select(r => r.Icon is null ? r.Text : $"{IconSign}"));
        Edges = new float[Plain.Length + 1];
    }

    public bool IsCarved { get; }
    public List<TextRun> Runs { get; }
    public string Plain { get; }
    public List<ShapedLetter> Letters { get; } = [];

    /// <summary>Where each letter of the plain text begins, and at last where the text ends.</summary>
    public float[] Edges { get; }

    /// <summary>Whether a line may end before each letter.</summary>
    public LineBreak[] Breaks { get; } = [];

    /// <summary>From one line to the next.</summary>
    public float Pitch { get; }

    /// <summary>The height of a capital.</summary>
    public float Capital { get; }

    public (SKTypeface? Font, ushort Id, float Width) Hyphen { get; }

    private void AddIcon(ref int at)
    {
        if (at > 0 && Plain[at - 1] != ' ') end += IconGap;
        Edges[at++] = end;
        end += IconWidth;
    }

    /// <summary>Sets a run, stretch by stretch where one font does not have all its letters.</summary>
    private void AddWritten(string text, string language, bool isBold, int run, ref int at)
    {
        var own = Fonts.Of(language, isBold);
        var isComplete = own.Unit.ContainsGlyphs(text);
        for (var from = 0; from < text.Length;)
        {
            var font = isComplete ? own : Fonts.For(text[from], language, isBold);
            var to = isComplete ? text.Length : from + 1;
            while (to < text.Length && (text[to] <= ' ' || Fonts.For(text[to], language, isBold) == font)) to++;
            AddStretch(font, text[from..to], run, at);
            at += to - from;
            from = to;
        }
    }

    private void AddStretch(Font font, string text, int run, int start)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        var set = font.Shaper.Shape(buffer, end, 0, font.Unit);

        var next = 0;
        for (var i = 0; i < set.Points.Length; i++)
        {
            var (letter, pen) = ((int)set.Clusters[i], set.Points[i]);
            while (next <= letter) Edges[start + next++] = pen.X;
            if (text[letter] > ' ') Letters.Add(new ShapedLetter(font.Face, (ushort)set.Codepoints[i], new Vector2(pen.X, -pen.Y), start + letter, run));
        }
        end += set.Width;
        while (next < text.Length) Edges[start + next++] = end;
    }
}
