using System.Buffers;
using System.Collections.Concurrent;
using SkiaSharp;

namespace Baker;

/// <summary>
/// Makes a print of a clean flat drawing: edges wander as if cut with a knife, and wood and paper show through the ink. So all drawings
/// come out of one workshop.
/// </summary>
internal sealed class Press
{
    /// <summary>Raise it when prints begin to look different: those that were kept are then made anew.</summary>
    public const int Version = 3;

    private const int Samples = WoodBlock.Samples;

    /// <summary>Rows that are printed at a time, so that many large drawings have room side by side.</summary>
    private const int Band = 128;

    private readonly ConcurrentDictionary<(PressStyle, float, SKSizeI?), WoodBlock> blocks = new();

    /// <summary>Prints what lies in an area of a drawing.</summary>
    /// <param name="draw">Paints the drawing, in its own units with 0,0 as its upper left corner.</param>
    /// <param name="pixels">Pixels for one unit.</param>
    /// <param name="area">In pixels.</param>
    /// <param name="period">As for <see cref="WoodBlock"/>.</param>
    public Print Run(Action<SKCanvas> draw, float pixels, SKRectI area, PressStyle style, SKSizeI? period = null)
    {
        var print = new Print(area);
        var wood = style.Carve > 0 ? blocks.GetOrAdd((style, pixels, period), _ => new WoodBlock(style, pixels, period)) : null;
        for (var top = area.Top; top < area.Bottom; top += Band)
        {
            var band = new SKRectI(area.Left, top, area.Right, Math.Min(area.Bottom, top + Band));
            PrintBand(draw, pixels, band, style.Reach(pixels), wood, print);
        }
        return print;
    }

    private static void PrintBand(Action<SKCanvas> draw, float pixels, SKRectI band, int margin, WoodBlock? wood, Print print)
    {
        var stride = (band.Width + 2 * margin) * Samples;
        var flat = ArrayPool<uint>.Shared.Rent(stride * (band.Height + 2 * margin) * Samples);
        PixelArray.Paint(flat, stride, (band.Height + 2 * margin) * Samples, canvas =>
        {
            canvas.Translate((margin - band.Left) * Samples, (margin - band.Top) * Samples);
            canvas.Scale(pixels * Samples);
            draw(canvas);
        });
        var (tile, tileX, tileY) = (default(WoodBlock.Tile), 0, 0);
        for (var y = 0; y < band.Height; y++)
        for (var x = 0; x < band.Width; x++)
        {
            if (wood is not null && (x == 0 || ++tileX == tile!.Width)) (tile, tileX, tileY) = wood.At(band.Left + x, band.Top + y);
            var sum = new SampleSum();
            var start = (y + margin) * Samples * stride + (x + margin) * Samples;
            for (var i = 0; i < Samples; i++)
            for (var j = 0; j < Samples; j++)
            {
                var from = start + i * stride + j;
                if (tile is not null)
                {
                    var slip = tile.Slips[(tileY * Samples + i) * tile.Width * Samples + tileX * Samples + j];
                    from += slip.Y * stride + slip.X;
                }
                sum.Add(flat[from]);
            }
            var ink = sum.Average;
            print.Row(band.Top - print.Area.Top + y)[x] = tile is null || ink == 0 ? ink : Cover(ink, tile.Grain[tileY * tile.Width + tileX]);
        }
        ArrayPool<uint>.Shared.Return(flat);
    }

    /// <summary>Where something has been painted, in pixels, with room for edges that wander.</summary>
    public static SKRectI FindPaint(Action<SKCanvas> draw, float pixels, SKSizeI size, PressStyle style)
    {
        const int Coarse = 4;
        using var sketch = new Print(new SKRectI(0, 0, (size.Width + Coarse - 1) / Coarse, (size.Height + Coarse - 1) / Coarse));
        sketch.Paint(canvas =>
        {
            canvas.Scale(pixels / Coarse);
            draw(canvas);
        });
        sketch.Trim();
        var (found, margin) = (sketch.Area, style.Reach(pixels) + Coarse);
        if (found.IsEmpty) return found;
        return new SKRectI(found.Left * Coarse - margin, found.Top * Coarse - margin, found.Right * Coarse + margin, found.Bottom * Coarse + margin);
    }

    /// <summary>Lays the grain on the ink, and only there.</summary>
    private static uint Cover(uint ink, uint grain)
    {
        var (cover, through) = (ink >> 24, 255 - (grain >> 24));
        return Part(0) | Part(8) << 8 | Part(16) << 16 | cover << 24;

        uint Part(int shift) => Math.Min(cover, ((ink >> shift & 255) * through + (grain >> shift & 255) * cover + 127) / 255);
    }
}
