using System.Numerics;
using SkiaSharp;

namespace Baker;

/// <summary>
/// A drawing as it is laid under the press. One that repeats is laid out several times in a row, so that its wood does not look like a
/// pattern, and gets wood that begins again where the drawing does.
/// </summary>
internal sealed class Sheet
{
    /// <summary>What repeats is at least this long, in units of the drawing.</summary>
    private const float ShortestPeriod = 256;

    private readonly Drawing drawing;
    private readonly (float From, float To, float At)[] columns, rows;

    public Sheet(Drawing drawing, float pixels)
    {
        this.drawing = drawing;
        var ends = drawing.Ends;
        columns = Lay(drawing.Size.X, ends.X, ends.Z, drawing.RepeatsX, out var width, out var periodX);
        rows = Lay(drawing.Size.Y, ends.Y, ends.W, drawing.RepeatsY, out var height, out var periodY);
        Size = new Vector2(width, height);
        Pixels = new SKSizeI((int)MathF.Ceiling(width * pixels - 0.01f), (int)MathF.Ceiling(height * pixels - 0.01f));
        if (Repeats) Period = new SKSizeI((int)MathF.Round(periodX * pixels), (int)MathF.Round(periodY * pixels));
    }

    /// <summary>In units of the drawing.</summary>
    public Vector2 Size { get; }

    public SKSizeI Pixels { get; }

    /// <summary>In pixels.</summary>
    public SKSizeI? Period { get; }

    private bool Repeats => drawing.RepeatsX || drawing.RepeatsY;

    /// <summary>Paints the drawing in its own units.</summary>
    public void Draw(SKCanvas canvas, SKPicture picture)
    {
        if (!Repeats)
        {
            canvas.DrawPicture(picture);
            return;
        }
        foreach (var row in rows)
        foreach (var column in columns)
        {
            canvas.Save();
            canvas.Translate(column.At - column.From, row.At - row.From);
            canvas.ClipRect(new SKRect(column.From, row.From, column.To, row.To));
            canvas.DrawPicture(picture);
            canvas.Restore();
        }
    }

    private static (float From, float To, float At)[] Lay(float length, float first, float last, bool repeats, out float total, out float period)
    {
        if (!repeats)
        {
            total = period = length;
            return [(0, length, 0)];
        }
        var middle = length - first - last;
        var times = (int)MathF.Ceiling(ShortestPeriod / middle);
        period = middle * times;
        total = first + period + last;
        return
        [
            (0, first, 0),
            .. Enumerable.Range(0, times).Select(i => (first, length - last, first + i * middle)),
            (length - last, length, first + period),
        ];
    }
}
