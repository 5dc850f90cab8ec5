using Engine;
using Vector2 = System.Numerics.Vector2;

/// <summary>What the graphics card has to draw.</summary>
internal static class Pixels
{
    /// <summary>How many times all quads of a picture together cover the window, without what masks and its edges cut off.</summary>
    public static double Drawn(DrawList list)
    {
        var pixels = 0.0;
        foreach (var batch in list.Batches)
            for (var quad = batch.FirstQuad; quad < batch.FirstQuad + batch.Quads; quad++)
                pixels += Area(list.Vertices.Slice(4 * quad, 4), batch.Clip);
        return pixels / (list.Size.X * list.Size.Y);
    }

    private static double Area(ReadOnlySpan<Vertex> quad, PixelBox clip)
    {
        List<Vector2> corners = [quad[0].Place, quad[1].Place, quad[2].Place, quad[3].Place];
        corners = Cut(corners, Vector2.UnitX, clip.Left);
        corners = Cut(corners, -Vector2.UnitX, -clip.Right);
        corners = Cut(corners, Vector2.UnitY, clip.Bottom);
        corners = Cut(corners, -Vector2.UnitY, -clip.Top);
        var twice = 0.0;
        for (var i = 0; i < corners.Count; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Count]);
            twice += (double)a.X * b.Y - (double)a.Y * b.X;
        }
        return Math.Abs(twice) / 2;
    }

    /// <summary>What of a shape lies beyond a line.</summary>
    private static List<Vector2> Cut(List<Vector2> corners, Vector2 inwards, float line)
    {
        List<Vector2> left = [];
        for (var i = 0; i < corners.Count; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Count]);
            var (from, to) = (Vector2.Dot(a, inwards) - line, Vector2.Dot(b, inwards) - line);
            if (from >= 0) left.Add(a);
            if (from >= 0 != to >= 0) left.Add(Vector2.Lerp(a, b, from / (from - to)));
        }
        return left;
    }
}
