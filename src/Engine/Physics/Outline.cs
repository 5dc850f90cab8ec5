using System.Numerics;

namespace Engine;

/// <summary>
/// A collider's shape where it lies in the world: a turned box, or a circle, which is a box without extent whose edge stands
/// off by a radius.
/// </summary>
internal readonly record struct Outline(Vector2 Center, Vector2 Right, Vector2 Half, float Radius)
{
    /// <summary>What is this near touches. A hundredth of a pixel.</summary>
    private const float Near = 0.0001f;

    public static Outline Circle(Vector2 center, float radius) => new(center, Vector2.UnitX, Vector2.Zero, radius);
    public static Outline Box(Vector2 center, Vector2 size, float degrees) => new(center, Angle.Direction(degrees), size / 2, 0);

    public Bounds Bounds
    {
        get
        {
            var reach = new Vector2(Reach(Vector2.UnitX), Reach(Vector2.UnitY)) + new Vector2(Radius);
            return new Bounds(Center - reach, Center + reach);
        }
    }

    private bool IsRound => Half == Vector2.Zero;
    private Vector2 Up => new(-Right.Y, Right.X);

    public Outline MovedBy(Vector2 way) => this with { Center = Center + way };

    /// <summary>The point of the shape that is nearest to a place; the place itself when inside.</summary>
    public Vector2 ClosestPoint(Vector2 place)
    {
        var (distance, normal) = ToCore(place);
        return distance <= Radius ? place : place - normal * (distance - Radius);
    }

    public bool Touches(in Outline other) => Meets(other, Vector2.Zero) is not null;

    /// <summary>Where this shape first touches another one on a straight path; at once when it does already, none when it never does.</summary>
    public Meeting? Meets(in Outline other, Vector2 path)
    {
        if (IsRound) return RoundMeets(Center, Radius + other.Radius, path, other);
        if (!other.IsRound) return BoxMeets(other, path);
        return RoundMeets(other.Center, other.Radius, -path, this) is { } seenByOther ? seenByOther with { Normal = -seenByOther.Normal } : null;
    }

    /// <summary>The point in which this shape touches another one whose edge faces that way.</summary>
    public Vector2 TouchPoint(in Outline other, Vector2 normal)
    {
        if (IsRound) return Center - normal * Radius;
        return other.IsRound ? other.Center + normal * other.Radius : other.ClosestPoint(ClosestPoint(other.Center));
    }

    /// <summary>Goes on by the distance that is still free. It is a convex function of the way, so this never jumps over a touch.</summary>
    private static Meeting? RoundMeets(Vector2 center, float radius, Vector2 path, in Outline other)
    {
        var share = 0f;
        for (var tries = 0; tries < 24; tries++)
        {
            var (distance, normal) = other.ToCore(center + path * share);
            var free = distance - radius;
            var closing = -Vector2.Dot(path, normal);
            var isLast = share == 1;
            if (free > 0 && closing > 0) share = Math.Min(share + free / closing, 1);
            if (free <= Near) return new Meeting(share, other.ToCore(center + path * share).Normal);
            if (closing <= 0 || isLast) return null;
        }
        return null;
    }

    /// <summary>Two boxes touch while their shadows overlap on each of their four axes.</summary>
    private Meeting? BoxMeets(in Outline other, Vector2 path)
    {
        var (enter, leave, shallowest) = (0f, 1f, float.MinValue);
        var normal = Vector2.Zero;
        ReadOnlySpan<Vector2> axes = [Right, Up, other.Right, other.Up];
        foreach (var axis in axes)
        {
            var apart = Vector2.Dot(Center - other.Center, axis);
            var towardsThis = apart < 0 ? -axis : axis;
            var closing = -Vector2.Dot(path, towardsThis);
            var reach = Reach(axis) + other.Reach(axis);
            var gap = Math.Abs(apart) - reach;
            if (gap > Near)
            {
                if (closing < gap) return null;
                if (gap / closing > enter) (enter, normal) = (gap / closing, towardsThis);
            }
            else if (enter == 0 && gap > shallowest)
            {
                (shallowest, normal) = (gap, towardsThis);
            }
            if (closing != 0) leave = Math.Min(leave, (closing > 0 ? Math.Abs(apart) + reach : -gap) / Math.Abs(closing));
            if (enter > leave) return null;
        }
        return new Meeting(enter, normal);
    }

    /// <summary>How far a place is from the box or from the circle's centre, and in which direction; from inside, the shortest way out.</summary>
    private (float Distance, Vector2 Normal) ToCore(Vector2 place)
    {
        var away = place - Center;
        if (IsRound) return away == Vector2.Zero ? (0, Vector2.UnitY) : (away.Length(), Vector2.Normalize(away));
        var (x, y) = (Vector2.Dot(away, Right), Vector2.Dot(away, Up));
        var (overX, overY) = (Math.Abs(x) - Half.X, Math.Abs(y) - Half.Y);
        var (sideways, upwards) = (Right * MathF.CopySign(1, x), Up * MathF.CopySign(1, y));
        if (overX <= 0 || overY <= 0) return overX > overY ? (Math.Max(overX, 0), sideways) : (Math.Max(overY, 0), upwards);
        var fromCorner = sideways * overX + upwards * overY;
        return (fromCorner.Length(), Vector2.Normalize(fromCorner));
    }

    /// <summary>How far the box extends from its centre along an axis.</summary>
    private float Reach(Vector2 axis) => Half.X * Math.Abs(Vector2.Dot(Right, axis)) + Half.Y * Math.Abs(Vector2.Dot(Up, axis));
}

/// <summary>The first touch on a path, after a share of it. The normal points from what is met towards what comes.</summary>
internal readonly record struct Meeting(float Share, Vector2 Normal);
