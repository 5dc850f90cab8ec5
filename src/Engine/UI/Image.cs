using System.Numerics;

namespace Engine;

/// <summary>From where an <see cref="Image"/> fills up.</summary>
public enum FillFrom { Left, Right, Bottom, Top, Clockwise, CounterClockwise }

/// <summary>
/// Draws a picture in a rectangle. One with fixed borders (a panel, a button) keeps them whatever its size. Without a picture the whole rectangle
/// has the image's colour.
/// </summary>
public sealed class Image : PictureRenderer
{
    public Image() { }
    public Image(string picture) => Picture = Running.Assets.Picture(picture);
    public Image(Picture? picture) => Picture = picture;

    /// <summary>The share that is shown, 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    /// <summary>May change at any time. The two that go round begin at twelve o'clock.</summary>
    public FillFrom FillFrom { get; set; }

    /// <summary>Repeats the picture at its own size in place of stretching it.</summary>
    public bool IsTiled { get; set; }

    /// <summary>Fits the picture into the rectangle without changing its shape.</summary>
    public bool KeepsShape { get; set; }

    public override Bounds Bounds => Object.Rect!.WorldBounds;

    internal override void Draw(DrawList list)
    {
        if (Fill <= 0) return;
        var place = Object.Rect!.Area;
        if (Picture is null)
        {
            list.Box(Shown(place), Color.White);
            return;
        }
        if (KeepsShape) place = Bounds.Around(place.Center, Picture.Size * Math.Min(place.Size.X / Picture.Size.X, place.Size.Y / Picture.Size.Y));
        if (FlipX) list.Place = Matrix3x2.CreateScale(-1, 1, place.Center) * list.Place;

        if (FillFrom >= FillFrom.Clockwise && Fill < 1) DrawRound(list, Picture, place);
        else if (IsTiled) DrawTiles(list, Picture, place);
        else Picture.DrawOver(list, place, Shown(place));
    }

    private Bounds Shown(Bounds place)
    {
        var (min, max, size) = (place.Min, place.Max, place.Size * Math.Min(Fill, 1));
        return FillFrom switch
        {
            FillFrom.Left => new Bounds(min, new Vector2(min.X + size.X, max.Y)),
            FillFrom.Right => new Bounds(new Vector2(max.X - size.X, min.Y), max),
            FillFrom.Bottom => new Bounds(min, new Vector2(max.X, min.Y + size.Y)),
            FillFrom.Top => new Bounds(new Vector2(min.X, max.Y - size.Y), max),
            _ => place,
        };
    }

    private void DrawTiles(DrawList list, Picture picture, Bounds place)
    {
        var shown = Shown(place);
        for (var top = place.Max.Y; top > shown.Min.Y; top -= picture.Size.Y)
            for (var left = place.Min.X; left < shown.Max.X; left += picture.Size.X)
                picture.DrawOver(list, new Bounds(new Vector2(left, top - picture.Size.Y), new Vector2(left + picture.Size.X, top)), shown);
    }

    /// <summary>A fan of triangles from the middle of the drawing to the edge of what is painted on it, corner by corner.</summary>
    private void DrawRound(DrawList list, Picture picture, Bounds place)
    {
        if (picture.Texture is not { } texture) return;
        var scale = place.Size / picture.Size;
        var corner = place.Min + picture.Pivot * place.Size;
        var painted = new Bounds(corner + picture.Area.Min * scale, corner + picture.Area.Max * scale);
        var middle = place.Center;
        var side = FillFrom == FillFrom.Clockwise ? 1 : -1;

        ReadOnlySpan<Vector2> corners =
        [
            new(side > 0 ? painted.Max.X : painted.Min.X, painted.Max.Y), new(side > 0 ? painted.Max.X : painted.Min.X, painted.Min.Y),
            new(side > 0 ? painted.Min.X : painted.Max.X, painted.Min.Y), new(side > 0 ? painted.Min.X : painted.Max.X, painted.Max.Y),
        ];
        var end = Fill * MathF.Tau;
        var last = EdgeAt(0);
        foreach (var next in corners)
        {
            var angle = (MathF.Atan2((next.X - middle.X) * side, next.Y - middle.Y) + MathF.Tau) % MathF.Tau;
            if (angle >= end) break;
            Triangle(last, next);
            last = next;
        }
        Triangle(last, EdgeAt(end));

        Vector2 EdgeAt(float angle)
        {
            var (sin, cos) = MathF.SinCos(angle);
            var way = new Vector2(sin * side, cos);
            var reach = new Vector2(
                way.X == 0 ? float.MaxValue : ((way.X > 0 ? painted.Max.X : painted.Min.X) - middle.X) / way.X,
                way.Y == 0 ? float.MaxValue : ((way.Y > 0 ? painted.Max.Y : painted.Min.Y) - middle.Y) / way.Y);
            return middle + way * Math.Min(reach.X, reach.Y);
        }

        void Triangle(Vector2 from, Vector2 to) => list.Quad(texture, At(middle), At(from), At(to), At(to));

        Corner At(Vector2 point) => new(point, picture.Cut.Min + (point - painted.Min) / painted.Size * picture.Cut.Size, Color.White);
    }
}
