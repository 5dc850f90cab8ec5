using System.Collections.Concurrent;
using System.Runtime.InteropServices;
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

    private readonly ConcurrentDictionary<(PressStyle, float, SKSizeI?), WoodBlock> blocks = new();

    /// <summary>Prints what lies in an area of a drawing.</summary>
    /// <param name="draw">Paints the drawing, in its own units with 0,0 as its upper left corner.</param>
    /// <param name="pixels">Pixels for one unit.</param>
    /// <param name="area">In pixels.</param>
    /// <param name="period">As for <see cref="WoodBlock"/>.</param>
    public Print Run(Action<SKCanvas> draw, float pixels, SKRectI area, PressStyle style, SKSizeI? period = null)
    {
        var margin = style.Reach(pixels);
        var flat = Paint(draw, pixels, SKRectI.Inflate(area, margin, margin));
        var stride = (area.Width + 2 * margin) * Samples;
        var print = new Print(area, new uint[area.Width * area.Height]);
        var wood = style.Carve > 0 ? blocks.GetOrAdd((style, pixels, period), _ => new WoodBlock(style, pixels, period)) : null;
        var (tile, tileX, tileY) = (default(WoodBlock.Tile), 0, 0);
        for (var y = 0; y < area.Height; y++)
        for (var x = 0; x < area.Width; x++)
        {
            if (wood is not null && (x == 0 || ++tileX == tile!.Width)) (tile, tileX, tileY) = wood.At(area.Left + x, area.Top + y);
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
            print.Pixels[y * area.Width + x] = tile is null || ink == 0 ? ink : Cover(ink, tile.Grain[tileY * tile.Width + tileX]);
        }
        return print;
    }

    /// <summary>Where something has been painted, in pixels, with room for edges that wander.</summary>
    public static SKRectI FindPaint(Action<SKCanvas> draw, float pixels, SKSizeI size, PressStyle style)
    {
        const int Coarse = 4;
        var (width, height) = ((size.Width + Coarse - 1) / Coarse, (size.Height + Coarse - 1) / Coarse);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(pixels / Coarse);
            draw(canvas);
        }
        var found = Print.Painted(MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()), width);
        var margin = style.Reach(pixels) + Coarse;
        var area = new SKRectI(found.Left * Coarse - margin, found.Top * Coarse - margin, found.Right * Coarse + margin, found.Bottom * Coarse + margin);
        return found.IsEmpty ? SKRectI.Empty : area;
    }

    private static uint[] Paint(Action<SKCanvas> draw, float pixels, SKRectI area)
    {
        var samples = new uint[area.Width * area.Height * Samples * Samples];
        var pin = GCHandle.Alloc(samples, GCHandleType.Pinned);
        try
        {
            var info = new SKImageInfo(area.Width * Samples, area.Height * Samples, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, pin.AddrOfPinnedObject(), info.RowBytes);
            surface.Canvas.Translate(-area.Left * Samples, -area.Top * Samples);
            surface.Canvas.Scale(pixels * Samples);
            draw(surface.Canvas);
        }
        finally
        {
            pin.Free();
        }
        return samples;
    }

    /// <summary>Lays the grain on the ink, and only there.</summary>
    private static uint Cover(uint ink, uint grain)
    {
        var (cover, through) = (ink >> 24, 255 - (grain >> 24));
        return Part(0) | Part(8) << 8 | Part(16) << 16 | cover << 24;

        uint Part(int shift) => Math.Min(cover, ((ink >> shift & 255) * through + (grain >> shift & 255) * cover + 127) / 255);
    }
}
