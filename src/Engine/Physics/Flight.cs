using System.Numerics;

namespace Engine;

/// <summary>
/// The way of a body through a step, with a corner wherever something solid threw it back. Touches are searched up to the
/// first bounce; what lies behind it belongs to the next step, when the game has answered the bounce. So does a second bounce,
/// with the time that was left for it.
/// </summary>
internal sealed class Flight(Body body)
{
    /// <summary>A body wedged in tighter than this stops for the rest of the step.</summary>
    private const int MostBounces = 8;

    /// <summary>Units a second. Slower than this, a thing that is not fully bouncy stays on what it touches.</summary>
    private const float Rest = 0.5f;

    private readonly List<(Collider Own, Collider Other)> obstacles = [];
    private readonly List<Vector2> corners = [Vector2.Zero];
    private int end;

    /// <summary>Seconds that the last step has left over.</summary>
    private float owed;

    /// <summary>How far the body has come in this step.</summary>
    public Vector2 Way { get; private set; }

    /// <summary>From where the body is now back to the end of the part that is searched.</summary>
    public Vector2 ToEnd => corners[end] - corners[^1];

    /// <summary>How far the searched part leads.</summary>
    public float Length => Vector2.Distance(corners[0], corners[end]);

    /// <summary>Begins a step. What is left of the last one is kept, unless the body was put elsewhere.</summary>
    public void Begin(Vector2 place)
    {
        if (corners[^1] == place)
        {
            corners.RemoveRange(0, end);
        }
        else
        {
            corners.Clear();
            corners.Add(place);
            owed = 0;
        }
        obstacles.Clear();
        Way = Vector2.Zero;
    }

    /// <summary>How far around the body it can touch anything in this step.</summary>
    public float Reach(float seconds)
    {
        var reach = body.Velocity.Length() * (seconds + owed);
        for (var i = 1; i < corners.Count; i++) reach += Vector2.Distance(corners[i - 1], corners[i]);
        return reach;
    }

    public void AddObstacle(Collider own, Collider other) => obstacles.Add((own, other));

    /// <summary>Goes with the body's speed, thrown back by everything solid, and says where that ends.</summary>
    public Vector2 Fly(float seconds, Touches touches)
    {
        var start = corners[^1];
        end = -1;
        var mostOwed = seconds; // or what is wedged in would leap when it comes free
        (seconds, owed) = (seconds + owed, 0);
        for (var i = 0; i < MostBounces; i++)
        {
            var path = body.Velocity * seconds;
            if (FreeShare(path) is not { } share)
            {
                Way += path;
                break;
            }
            Way += path * share;
            seconds *= 1 - share;
            corners.Add(start + Way);
            if (end >= 0)
            {
                owed = Math.Min(seconds, mostOwed);
                break;
            }
            if (BounceOff(path, touches)) end = corners.Count - 1;
        }
        if (start + Way != corners[^1]) corners.Add(start + Way);
        if (end < 0) end = corners.Count - 1;
        return corners[^1];
    }

    /// <summary>
    /// Where a shape of the body, which lies here at the end of the searched part, has first touched another one. The share
    /// counts corners.
    /// </summary>
    public Meeting? Meets(in Outline here, in Outline other)
    {
        if (end == 0) return here.Meets(other, Vector2.Zero);
        for (var i = 0; i < end; i++)
            if (here.MovedBy(corners[i] - corners[end]).Meets(other, corners[i + 1] - corners[i]) is { } meeting) return meeting with { Share = i + meeting.Share };
        return null;
    }

    /// <summary>From the end of the searched part back to a moment of it.</summary>
    public Vector2 BackTo(float share)
    {
        var corner = Math.Min((int)share, Math.Max(end - 1, 0));
        return Vector2.Lerp(corners[corner], corners[Math.Min(corner + 1, end)], share - corner) - corners[end];
    }

    /// <summary>The share of a path that is free; none when nothing is in the way.</summary>
    private float? FreeShare(Vector2 path)
    {
        float? free = null;
        foreach (var (own, other) in obstacles)
            if (Now(own).Meets(Now(other), path) is { } hit && IsInto(path, hit) && !(hit.Share >= free)) free = hit.Share;
        return free;
    }

    /// <summary>Turns the body at everything that it has come up against, be it one thing or two in a corner. True when that is news.</summary>
    private bool BounceOff(Vector2 path, Touches touches)
    {
        var isNew = false;
        var coming = body.Velocity;
        foreach (var (own, other) in obstacles)
        {
            if (Now(own).Meets(Now(other), Vector2.Zero) is not { } touch || !IsInto(path, touch)) continue;
            var contact = new Contact(other, Now(own).TouchPoint(Now(other), touch.Normal), touch.Normal);
            isNew |= touches.AddBounce(own, contact, corners.Count - 1, isThrownBack: SpeedBack(-Vector2.Dot(coming, touch.Normal)) > 0);
            Bounce(touch.Normal);
        }
        return isNew;
    }

    private static bool IsInto(Vector2 path, Meeting meeting) => Vector2.Dot(path, meeting.Normal) < -1e-6f;

    /// <summary>The shape where its body has brought it by now.</summary>
    private static Outline Now(Collider collider) => collider.Flight is { } flight ? collider.Here.MovedBy(flight.Way) : collider.Here;

    /// <summary>Turns the body's speed at an edge that faces this way, unless the same edge of another collider has done so.</summary>
    private void Bounce(Vector2 normal)
    {
        var speed = -Vector2.Dot(body.Velocity, normal);
        if (speed <= 0) return;
        var back = SpeedBack(speed);
        var along = body.Velocity + normal * speed;
        var speedAlong = along.Length();
        if (speedAlong > 0) along *= Math.Max(0, 1 - body.Friction * (speed + back) / speedAlong);
        body.Velocity = along + normal * back;
    }

    private float SpeedBack(float speed) => speed < Rest && body.Bounciness < 1 ? 0 : speed * body.Bounciness;
}
