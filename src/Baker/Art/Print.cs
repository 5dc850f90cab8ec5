using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Baker;

/// <summary>What came out of the press.</summary>
/// <param name="Area">Its place in the drawing, in pixels from the upper left corner.</param>
/// <param name="Pixels">With the colours multiplied by their cover.</param>
internal sealed record Print(SKRectI Area, uint[] Pixels)
{
    private const int Quality = 93;

    /// <summary>The same without the empty air around it.</summary>
    public Print Trim()
    {
        var painted = Painted(Pixels, Area.Width);
        var pixels = new uint[painted.Width * painted.Height];
        for (var y = 0; y < painted.Height; y++)
            Array.Copy(Pixels, (painted.Top + y) * Area.Width + painted.Left, pixels, y * painted.Width, painted.Width);
        painted.Offset(Area.Left, Area.Top);
        return new Print(painted, pixels);
    }

    public byte[] Compress()
    {
        var pin = GCHandle.Alloc(Pixels, GCHandleType.Pinned);
        try
        {
            var info = new SKImageInfo(Area.Width, Area.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var pixmap = new SKPixmap(info, pin.AddrOfPinnedObject());
            using var data = pixmap.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, Quality));
            return data!.ToArray();
        }
        finally
        {
            pin.Free();
        }
    }

    /// <summary>The outermost points of the paint in sixteen directions: enough to know the box around it at any angle.</summary>
    public Vector2[] Outline()
    {
        const int Directions = 16;
        var found = new Vector2[Directions];
        var reach = new float[Directions];
        Array.Fill(reach, float.MinValue);
        for (var y = 0; y < Area.Height; y++)
        {
            var row = Pixels.AsSpan(y * Area.Width, Area.Width);
            var (first, last) = (row.IndexOfAnyInRange(0x80000000, uint.MaxValue), row.LastIndexOfAnyInRange(0x80000000, uint.MaxValue));
            if (first < 0) continue;
            foreach (var x in (ReadOnlySpan<int>)[first, last + 1])
            foreach (var edge in (ReadOnlySpan<int>)[y, y + 1])
                for (var i = 0; i < Directions; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / Directions);
                    var distance = x * cos + edge * sin;
                    if (distance > reach[i]) (reach[i], found[i]) = (distance, new Vector2(Area.Left + x, Area.Top + edge));
                }
        }
        return reach[0] == float.MinValue ? [] : found;
    }

    /// <summary>The rectangle with everything that is not clear.</summary>
    public static SKRectI Painted(ReadOnlySpan<uint> pixels, int width)
    {
        var found = SKRectI.Empty;
        for (var y = 0; y * width < pixels.Length; y++)
        {
            var row = pixels.Slice(y * width, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            var line = new SKRectI(first, y, row.LastIndexOfAnyExcept(0u) + 1, y + 1);
            found = found.IsEmpty ? line : SKRectI.Union(found, line);
        }
        return found;
    }
}
