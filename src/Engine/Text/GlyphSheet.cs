using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A letter as it was written for one size: white, to be tinted.</summary>
/// <param name="Corner">From the pen to its lower left corner, in pixels.</param>
internal readonly record struct Glyph(Texture Page, Bounds Cut, Vector2 Corner, Vector2 Size);

/// <summary>
/// Every letter that is on the screen, written once for the exact size it has there. All labels cut theirs from the same pages,
/// so a number that changes costs nothing, and thousands of texts need no more room than their letters.
/// </summary>
internal sealed class GlyphSheet
{
    private const int PageSize = 1024, MostPages = 8, Air = 1;

    /// <summary>Letters stand at quarters of a pixel, so that the gaps between them look even.</summary>
    public const int Shifts = 4;

    private readonly Dictionary<Key, Glyph?> glyphs = [];
    private readonly List<Texture> pages = [];
    private readonly CarvedLetters carved = Session.Current.State<CarvedLetters>();
    private int page = -1, left, top, lineHeight;
    private int frame;

    /// <summary>Goes up when all pages are begun again: what was cut from them is to be asked for again.</summary>
    public int Edition { get; private set; } = 1;

    /// <summary>What the pages take in memory.</summary>
    public long Bytes => (long)pages.Count * PageSize * PageSize * sizeof(uint);

    /// <summary>Pages are begun again between two pictures only; within one, they may all be in use.</summary>
    public void BeginFrame(int number)
    {
        if (number == frame) return;
        frame = number;
        if (page < MostPages) return;
        glyphs.Clear();
        pages.RemoveRange(MostPages, pages.Count - MostPages);
        (page, left, top, lineHeight) = (-1, 0, 0, 0);
        Edition++;
    }

    /// <summary>Sizes that can hardly be told apart share their letters.</summary>
    public static float Step(float pixels)
    {
        var step = Math.Max(0.25f, pixels / 64);
        return MathF.Round(pixels / step) * step;
    }

    /// <summary>The letter at this size in pixels, or only the edge of some pixels around it. None for a letter without a shape.</summary>
    public Glyph? Get(SKTypeface? font, ushort id, float size, int shift, float edge = 0)
    {
        var key = new Key(font?.Handle ?? 0, id, size, shift, edge);
        if (!glyphs.TryGetValue(key, out var glyph)) glyphs[key] = glyph = Write(font, id, size, shift, edge);
        return glyph;
    }

    private Glyph? Write(SKTypeface? font, ushort id, float size, int shift, float edge)
    {
        using var shape = Outline(font, id, size);
        if (shape is null) return null;
        shape.Transform(SKMatrix.CreateTranslation((float)shift / Shifts, 0));
        var bounds = shape.Bounds;
        bounds.Inflate(edge, edge);
        var box = new SKRectI((int)MathF.Floor(bounds.Left), (int)MathF.Floor(bounds.Top), (int)MathF.Ceiling(bounds.Right), (int)MathF.Ceiling(bounds.Bottom));
        if (box.Width <= 0 || box.Height <= 0 || box.Width > PageSize / 2 || box.Height > PageSize / 2) return null;

        using var bitmap = new SKBitmap(new SKImageInfo(box.Width, box.Height, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        using (var ink = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = edge * 2 })
        {
            ink.Style = edge > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(-box.Left, -box.Top);
            canvas.DrawPath(shape, ink);
        }
        var (x, y) = Reserve(box.Width, box.Height);
        Copy(bitmap, pages[page], x, y);
        var cut = new Bounds(new Vector2(x, y) / PageSize, new Vector2(x + box.Width, y + box.Height) / PageSize);
        return new Glyph(pages[page], cut, new Vector2(box.Left, -box.Bottom), new Vector2(box.Width, box.Height));
    }

    private SKPath? Outline(SKTypeface? font, ushort id, float size)
    {
        if (font is not null)
        {
            using var sized = new SKFont(font, size) { Subpixel = true, Hinting = SKFontHinting.None };
            return sized.GetGlyphPath(id);
        }
        var scale = size / CarvedLetters.Height;
        var drawn = new SKPath(carved.Outline((char)id));
        drawn.Transform(SKMatrix.CreateScale(scale, scale).PostConcat(SKMatrix.CreateTranslation(0, -size)));
        return drawn;
    }

    /// <summary>Finds room on the current page, line after line, or begins the next one, wiped.</summary>
    private (int X, int Y) Reserve(int width, int height)
    {
        if (left + width > PageSize) (left, top, lineHeight) = (0, top + lineHeight, 0);
        if (page < 0 || top + height > PageSize)
        {
            (left, top, lineHeight) = (0, 0, 0);
            if (++page == pages.Count) pages.Add(new Texture(PageSize, PageSize));
            else Array.Clear(pages[page].Pixels);
        }
        var place = (left, top);
        left += width + Air;
        lineHeight = Math.Max(lineHeight, height + Air);
        return place;
    }

    /// <summary>Textures count their rows from below.</summary>
    private static void Copy(SKBitmap from, Texture to, int x, int y)
    {
        var covers = from.GetPixelSpan();
        for (var row = 0; row < from.Height; row++)
        {
            var line = covers.Slice((from.Height - 1 - row) * from.RowBytes, from.Width);
            var target = to.Pixels.AsSpan((y + row) * to.Width + x, from.Width);
            for (var i = 0; i < line.Length; i++) target[i] = line[i] * 0x01010101u;
        }
        to.Changed(y, Math.Min(from.Height + Air, PageSize - y)); // with the air above, in which other letters may have stood
    }

    private readonly record struct Key(nint Font, ushort Id, float Size, int Shift, float Edge);
}
