using System.Buffers;
using System.Numerics;
using SkiaSharp;

namespace Baker;

/// <summary>What came out of the press. Its pixels are borrowed, for there are many large prints.</summary>
internal sealed class Print : IDisposable
{
    private const int Quality = 93;

    private readonly uint[] pixels;
    private readonly int stride;
    private int start;

    /// <param name="area">Its place in the drawing, in pixels from the upper left corner.</param>
    public Print(SKRectI area)
    {
        (Area, stride) = (area, area.Width);
        pixels = ArrayPool<uint>.Shared.Rent(area.Width * area.Height);
    }

    public SKRectI Area { get; private set; }

    public Span<uint> Row(int y) => pixels.AsSpan(start + y * stride, Area.Width);

    public void Paint(Action<SKCanvas> draw) => PixelArray.Paint(pixels, Area.Width, Area.Height, draw);

    /// <summary>Leaves out the empty air around what is painted.</summary>
    public void Trim()
    {
        var painted = SKRectI.Empty;
        for (var y = 0; y < Area.Height; y++)
        {
            var row = Row(y);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            var line = new SKRectI(first, y, row.LastIndexOfAnyExcept(0u) + 1, y + 1);
            painted = painted.IsEmpty ? line : SKRectI.Union(painted, line);
        }
        start += painted.Top * stride + painted.Left;
        painted.Offset(Area.Left, Area.Top);
        Area = painted;
    }

    public byte[] Compress() => Area.IsEmpty ? [] : PixelArray.Compress(pixels, start, stride, Area.Width, Area.Height, Quality);

    /// <summary>The outermost points of the paint in sixteen directions: enough to know the box around it at any angle.</summary>
    public Vector2[] Outline()
    {
        const int Directions = 16;
        var found = new Vector2[Directions];
        var reach = new float[Directions];
        Array.Fill(reach, float.MinValue);
        for (var y = 0; y < Area.Height; y++)
        {
            var row = Row(y);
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

    public void Dispose() => ArrayPool<uint>.Shared.Return(pixels);
}
