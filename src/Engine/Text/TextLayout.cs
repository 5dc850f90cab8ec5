using System.Numerics;
using SkiaSharp;
using Topten.RichTextKit;

namespace Engine;

/// <summary>A letter in its line. Without a font it is a carved one.</summary>
internal readonly record struct PlacedLetter(SKTypeface? Font, ushort Id, Vector2 Pen, int Line, int Run);

/// <summary>A stretch of a line that belongs to one run: a linked word, an icon.</summary>
internal readonly record struct PlacedRun(float From, float To, int Line, int Run);

/// <summary>Where the letters of a text stand, in canvas units. Knows nothing of colours, so a label can change them for free.</summary>
internal sealed class TextLayout
{
    /// <summary>How high an icon is, in type sizes.</summary>
    public const float IconHeight = 1.25f;

    private TextLayout(List<TextRun> runs, float size, float pitch, float capital) => (Runs, Size, Pitch, Capital) = (runs, size, pitch, capital);

    public List<TextRun> Runs { get; }
    public List<PlacedLetter> Letters { get; } = [];
    public List<PlacedRun> Stretches { get; } = [];
    public List<float> LineWidths { get; } = [];

    /// <summary>The type size, or the height of a carved capital.</summary>
    public float Size { get; }

    /// <summary>From one line to the next.</summary>
    public float Pitch { get; }

    /// <summary>The height of a capital: lines are centred on theirs.</summary>
    public float Capital { get; }

    /// <summary>A word had to be cut where none may be.</summary>
    public bool CutsWords { get; private set; }

    public Vector2 Extent => new(LineWidths.Count > 0 ? LineWidths.Max() : 0, LineWidths.Count * Pitch);

    /// <summary>Running text in lines of at most <paramref name="width"/>.</summary>
    public static TextLayout Written(List<TextRun> runs, string language, float size, bool isBold, float? width)
    {
        var layout = new TextLayout(runs, size, size * (language == "th" ? 1.6f : 1.36f), size * 0.714f);
        var block = new TextBlock { FontMapper = Fonts.Mapper, MaxWidth = width };
        var starts = new int[runs.Count];
        for (var i = 0; i < runs.Count; i++)
        {
            starts[i] = block.Length;
            var run = runs[i];
            var style = new Style { FontFamily = language, FontSize = size, FontWeight = isBold || run.IsBold ? 700 : 400 };
            if (run.Icon is not null) style.LetterSpacing = size * IconHeight;
            block.AddText(run.Icon is null ? run.Text : "\u00a0", style);
        }
        block.Layout();
        for (var line = 0; line < block.Lines.Count; line++) layout.Take(block, line, starts);
        return layout;
    }

    /// <summary>A single line in drawn capitals.</summary>
    public static TextLayout Carved(List<TextRun> runs, CarvedLetters letters, float size)
    {
        var layout = new TextLayout(runs, size, size * 1.4f, size);
        var scale = size / CarvedLetters.Height;
        var x = 0f;
        for (var i = 0; i < runs.Count; i++)
        {
            var from = x;
            if (runs[i].Icon is not null) x += size * (IconHeight + 0.25f);
            foreach (var letter in runs[i].Text)
            {
                var capital = CarvedLetters.Capital(letter);
                if (capital != ' ') layout.Letters.Add(new PlacedLetter(null, capital, new Vector2(x, 0), 0, i));
                x += letters.Advance(capital) * scale;
            }
            layout.Stretches.Add(new PlacedRun(from, x, 0, i));
        }
        layout.LineWidths.Add(Math.Max(0, x - CarvedLetters.Gap * scale));
        return layout;
    }

    private void Take(TextBlock block, int number, int[] starts)
    {
        var line = block.Lines[number];
        var foot = line.YCoord + line.BaseLine;
        LineWidths.Add(line.Width);
        foreach (var stretch in line.Runs)
        {
            var run = Array.FindLastIndex(starts, s => s <= stretch.Start);
            Stretches.Add(new PlacedRun(stretch.XCoord, stretch.XCoord + stretch.Width, number, run));
            if (Runs[run].Icon is not null) continue;
            for (var i = 0; i < stretch.Glyphs.Length; i++)
            {
                var at = stretch.Clusters[i];
                var letter = stretch.CodePoints[at - stretch.Start];
                var isHyphen = letter == WordBreaks.Hyphen && at == line.End - 1;
                if (!isHyphen && letter is ' ' or '\n' or '\u00a0' or WordBreaks.Hyphen or WordBreaks.Allowed or WordBreaks.Forbidden) continue;
                var id = isHyphen ? Fonts.Glyph(stretch.Typeface, '-') : stretch.Glyphs[i];
                var pen = stretch.GlyphPositions[i];
                Letters.Add(new PlacedLetter(stretch.Typeface, id, new Vector2(pen.X, foot - pen.Y), number, run));
            }
        }
    }
}
