using System.Numerics;

namespace Engine;

public sealed partial class Picture
{
    private const int MostStrips = 64;

    /// <summary>Draws the picture moved, turned and scaled about its pivot.</summary>
    internal void Draw(DrawList list, in Matrix3x2 place)
    {
        if (Texture is not { } texture) return;
        if (entry is { Cells.Length: > 0 } && list.Look.IsPlain) // a look reaches beyond the paint
            foreach (var cell in entry.Cells) Draw(list, texture, cell, place);
        else
            Draw(list, texture, new Bounds(Vector2.Zero, Vector2.One), place);
    }

    /// <summary>Draws a part of the picture, given as shares from its lower left corner.</summary>
    private void Draw(DrawList list, Texture texture, Bounds part, in Matrix3x2 place)
    {
        list.Quad(texture, CornerAt(part.Min, place), CornerAt(new Vector2(part.Max.X, part.Min.Y), place), CornerAt(part.Max, place), CornerAt(new Vector2(part.Min.X, part.Max.Y), place));
    }

    private Corner CornerAt(Vector2 share, in Matrix3x2 place) =>
        new(Vector2.Transform(Area.Min + share * Area.Size, place), Cut.Min + share * Cut.Size, Color.White);

    /// <summary>
    /// Draws the picture over a place of any size, both in pixels at 1080 lines. Panels and bars keep their ends and repeat what lies
    /// between them, all others are stretched. Only what lies in <paramref name="shown"/> is drawn.
    /// </summary>
    internal void DrawOver(DrawList list, Bounds place, Bounds shown)
    {
        if (Texture is not { } texture) return;
        var scale = ScaleOver(place.Size);
        var painted = new Bounds(Area.Min + Pivot * Size, Area.Max + Pivot * Size);
        var (from, to) = (place.Min + painted.Min / Size * place.Size, place.Min + painted.Max / Size * place.Size);
        Span<Strip> columns = stackalloc Strip[MostStrips], rows = stackalloc Strip[MostStrips];
        columns = repeatsX
            ? Divide(columns, place.Min.X, place.Max.X, Size.X, ends.Min.X, ends.Max.X, scale)
            : One(columns, new Strip(from.X, to.X, painted.Min.X, painted.Max.X));
        rows = repeatsY
            ? Divide(rows, place.Min.Y, place.Max.Y, Size.Y, ends.Min.Y, ends.Max.Y, scale)
            : One(rows, new Strip(from.Y, to.Y, painted.Min.Y, painted.Max.Y));

        // What reaches out of its rectangle is seen there, unless the picture is cut on that side.
        var min = new Vector2(shown.Min.X > place.Min.X ? shown.Min.X : float.MinValue, shown.Min.Y > place.Min.Y ? shown.Min.Y : float.MinValue);
        var max = new Vector2(shown.Max.X < place.Max.X ? shown.Max.X : float.MaxValue, shown.Max.Y < place.Max.Y ? shown.Max.Y : float.MaxValue);
        var toCut = Cut.Size / painted.Size;
        var isWhole = list.Look.Dissolve > 0 && columns.Length * rows.Length > 1; // it burns from its edges, not from those of its parts
        if (isWhole) list.BeginWhole();
        foreach (var row in rows)
        foreach (var column in columns)
        {
            var (x, y) = (column.Within(min.X, max.X), row.Within(min.Y, max.Y));
            if (x.Start >= x.End || y.Start >= y.End) continue;
            list.Quad(texture, new Bounds(new Vector2(x.Start, y.Start), new Vector2(x.End, y.End)), new Bounds(
                Cut.Min + (new Vector2(x.From, y.From) - painted.Min) * toCut,
                Cut.Min + (new Vector2(x.To, y.To) - painted.Min) * toCut));
        }
        if (isWhole) list.EndWhole();
    }

    /// <summary>A bar that grows in one direction is scaled by the other. The ends shrink when there is no room for both.</summary>
    private float ScaleOver(Vector2 size)
    {
        var scale = repeatsX == repeatsY ? 1 : repeatsX ? size.Y / Size.Y : size.X / Size.X;
        var both = ends.Min + ends.Max;
        if (repeatsX && both.X > 0) scale = Math.Min(scale, size.X / both.X);
        if (repeatsY && both.Y > 0) scale = Math.Min(scale, size.Y / both.Y);
        return scale;
    }

    /// <summary>
    /// Divides a length into a first end, the middle as often as it fits, and a last end. The middles are stretched a little to fill the
    /// length; when there is not even room for half of one, only its beginning is shown.
    /// </summary>
    private static Span<Strip> Divide(Span<Strip> into, float start, float end, float size, float first, float last, float scale)
    {
        var (low, high, middle) = (start + first * scale, end - last * scale, size - first - last);
        var count = Math.Clamp((int)MathF.Round((high - low) / (middle * scale)), 1, into.Length - 2);
        var part = (high - low) / (middle * scale) is < 0.5f and var room ? room : 1;
        into[0] = new Strip(start, low, 0, first);
        for (var i = 0; i < count; i++)
            into[i + 1] = new Strip(low + (high - low) * i / count, low + (high - low) * (i + 1) / count, first, first + middle * part);
        into[count + 1] = new Strip(high, end, size - last, size);
        return into[..(count + 2)];
    }

    private static Span<Strip> One(Span<Strip> into, Strip strip)
    {
        into[0] = strip;
        return into[..1];
    }

    /// <summary>From where to where something is drawn, and what of the picture lies there.</summary>
    private readonly record struct Strip(float Start, float End, float From, float To)
    {
        public Strip Within(float min, float max)
        {
            var (start, end, scale) = (Math.Max(Start, min), Math.Min(End, max), (To - From) / (End - Start));
            return new Strip(start, end, From + (start - Start) * scale, From + (end - Start) * scale);
        }
    }
}
