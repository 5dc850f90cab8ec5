using System.Numerics;

namespace Engine;

/// <summary>A point of a ribbon: where it is, how wide the ribbon is there, and in which colour.</summary>
internal readonly record struct RibbonPoint(Vector2 Place, float Width, Color Color);

/// <summary>Draws a band through any number of points that all lie apart, in one piece also where it turns sharply.</summary>
internal static class Ribbon
{
    /// <summary>The cosine of a turn: above the first the sides simply meet, below the second the ribbon comes back over itself.</summary>
    private const float GentleTurn = 0.9f, ReturnTurn = -0.8f;

    /// <param name="picture">Repeats along the ribbon in its own proportions; without one the ribbon is plain.</param>
    /// <param name="isRound">The ends and outer corners of a plain ribbon are round, not cut off.</param>
    public static void Draw(DrawList list, ReadOnlySpan<RibbonPoint> points, Picture? picture, bool isRound)
    {
        if (points.Length < 2) return;
        var brush = new RibbonBrush(list, picture, Math.Max(points[0].Width, points[^1].Width));
        var direction = Direction(points[0], points[1]);
        var start = Side.Across(points[0], direction);
        if (isRound) brush.Cap(points[0], -direction);
        var way = 0f;
        for (var i = 1; i < points.Length; i++)
        {
            var (from, to) = (points[i - 1], points[i]);
            var length = Vector2.Distance(from.Place, to.Place);
            var (end, next) = (Side.Across(to, direction), default(Side));
            if (i + 1 < points.Length)
            {
                var after = Direction(to, points[i + 1]);
                var room = Math.Min(length, Vector2.Distance(to.Place, points[i + 1].Place));
                (end, next) = Join(brush, to, direction, after, room, isRound);
                direction = after;
            }
            if (end == next) end = next = Unfolded(start, end, to.Place - from.Place);
            brush.Stretch(start, end, from.Color, to.Color, way, way + length);
            (way, start) = (way + length, next);
        }
        if (isRound) brush.Cap(points[^1], direction);
    }

    /// <summary>The inner side of a bend that is tighter than the ribbon is wide would run backwards: it stays where it is instead.</summary>
    private static Side Unfolded(Side start, Side end, Vector2 way) => new(
        Vector2.Dot(end.Left - start.Left, way) < 0 ? start.Left : end.Left,
        Vector2.Dot(end.Right - start.Right, way) < 0 ? start.Right : end.Right);

    /// <summary>Where two stretches meet: the end of the first and the start of the next.</summary>
    private static (Side End, Side Next) Join(in RibbonBrush brush, in RibbonPoint at, Vector2 before, Vector2 after, float room, bool isRound)
    {
        var (end, next) = (Side.Across(at, before), Side.Across(at, after));
        var cosine = Vector2.Dot(before, after);
        if (cosine <= GentleTurn && !brush.IsPlain) return (end, next); // a bent picture looks worse than a gap

        var half = at.Width / 2;
        var meeting = (Side.LeftOf(before) + Side.LeftOf(after)) * (half / Math.Max(1 + cosine, 0.01f));
        if (cosine > GentleTurn) return (new Side(at.Place + meeting, at.Place - meeting), new Side(at.Place + meeting, at.Place - meeting));

        var isLeftTurn = before.X * after.Y > before.Y * after.X;
        var inner = at.Place + (isLeftTurn ? meeting : -meeting);
        if (cosine < ReturnTurn || meeting.LengthSquared() > room * room + half * half) inner = at.Place;
        else (end, next) = isLeftTurn ? (end with { Left = inner }, next with { Left = inner }) : (end with { Right = inner }, next with { Right = inner });
        brush.Corner(at, inner, isLeftTurn ? end.Right : end.Left, isLeftTurn ? next.Right : next.Left, isRound);
        return (end, next);
    }

    private static Vector2 Direction(in RibbonPoint from, in RibbonPoint to) => Vector2.Normalize(to.Place - from.Place);
}

/// <summary>The two edges of a ribbon at one place.</summary>
internal readonly record struct Side(Vector2 Left, Vector2 Right)
{
    public static Side Across(in RibbonPoint at, Vector2 direction)
    {
        var half = LeftOf(direction) * (at.Width / 2);
        return new Side(at.Place + half, at.Place - half);
    }

    public static Side Between(Side from, Side to, float share) => new(Vector2.Lerp(from.Left, to.Left, share), Vector2.Lerp(from.Right, to.Right, share));

    public static Vector2 LeftOf(Vector2 direction) => new(-direction.Y, direction.X);
}
