using System.Numerics;
using SkiaSharp;

namespace Baker;

/// <summary>
/// A drawing as it is laid under the press. One that grows has its middle stretched before, so that the knife slips and the wood shows
/// at their true size, and gets wood that begins again where the middle does.
/// </summary>
internal sealed class Sheet
{
    /// <summary>A middle is at least this long, in units of the drawing: shorter ones would make a pattern.</summary>
    private const float ShortestMiddle = 256;

    /// <summary>What repeats without ends goes on for a little on both sides, for the graphics card looks beyond the edge.</summary>
    private const float Overlap = 4;

    private readonly Drawing drawing;
    private readonly Strip[] columns, rows;

    public Sheet(Drawing drawing, float pixels)
    {
        this.drawing = drawing;
        var (ends, size) = (drawing.Ends, drawing.UsualSize ?? Vector2.Zero);
        columns = Lay(drawing.Size.X, ends.X, ends.Z, size.X, drawing.RepeatsX, out var width, out var periodX);
        rows = Lay(drawing.Size.Y, ends.Y, ends.W, size.Y, drawing.RepeatsY, out var height, out var periodY);
        Size = new Vector2(width, height);
        var corner = new Vector2(columns[0].At, rows[0].At) * pixels;
        var end = new Vector2(columns[^1].End, rows[^1].End) * pixels;
        Pixels = new SKRectI((int)MathF.Round(corner.X), (int)MathF.Round(corner.Y), (int)MathF.Ceiling(end.X - 0.01f), (int)MathF.Ceiling(end.Y - 0.01f));
        if (Grows) Period = new SKSizeI((int)MathF.Round(periodX * pixels), (int)MathF.Round(periodY * pixels));
    }

    /// <summary>In units of the drawing.</summary>
    public Vector2 Size { get; }

    /// <summary>What is printed, from the upper left corner of the drawing.</summary>
    public SKRectI Pixels { get; }

    /// <summary>In pixels.</summary>
    public SKSizeI? Period { get; }

    private bool Grows => drawing.RepeatsX || drawing.RepeatsY;

    /// <summary>Paints the drawing in its own units.</summary>
    public void Draw(SKCanvas canvas, SKPicture picture)
    {
        if (!Grows)
        {
            canvas.ClipRect(new SKRect(0, 0, Size.X, Size.Y));
            canvas.DrawPicture(picture);
            return;
        }
        foreach (var row in rows)
        foreach (var column in columns)
        {
            canvas.Save();
            canvas.Translate(column.At, row.At);
            canvas.Scale(column.Scale, row.Scale);
            canvas.Translate(-column.From, -row.From);
            canvas.ClipRect(new SKRect(column.From, row.From, column.To, row.To));
            canvas.DrawPicture(picture);
            canvas.Restore();
        }
    }

    private static Strip[] Lay(float length, float first, float last, float usual, bool grows, out float total, out float period)
    {
        total = period = length;
        if (!grows) return [new(0, length, 0)];
        var middle = length - first - last;
        var times = (int)MathF.Ceiling(ShortestMiddle / middle);
        period = Math.Max(middle * times, usual - first - last);
        total = first + period + last;
        return first + last > 0
            ? [new(0, first, 0), new(first, length - last, first, period / middle), new(length - last, length, first + period)]
            : [new(length - Overlap, length, -Overlap), .. Enumerable.Range(0, times).Select(i => new Strip(0, length, i * length)), new(0, Overlap, total)];
    }

    /// <summary>A strip of the drawing, and where on the sheet it begins.</summary>
    private readonly record struct Strip(float From, float To, float At, float Scale = 1)
    {
        public float End => At + (To - From) * Scale;
    }
}
