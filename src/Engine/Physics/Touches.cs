using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Knows which colliders touch and tells their components what a step has changed: first what ended, then triggers entered
/// in the order of the flight, then solid touches, then what lasts; equals by the colliders' numbers.
/// </summary>
internal sealed class Touches(PhysicsWorld physics, LogBook log)
{
    private readonly List<(Collider One, Collider Other)> neighbours = [];
    private readonly Dictionary<(Collider One, Collider Other), Lasting> lasting = [];
    private readonly List<Touch> exits = [];
    private readonly List<Touch> enters = [];
    private readonly List<Touch> solidEnters = [];
    private readonly List<Touch> stays = [];
    private int step;

    /// <summary>Finds who can touch whom in a step, and tells flying bodies what may stop them. Sorts the colliders from left to right.</summary>
    public void FindNeighbours(List<Collider> colliders, float seconds)
    {
        step++;
        neighbours.Clear();
        foreach (var collider in colliders) collider.LookAround(seconds);
        SortFromLeft(CollectionsMarshal.AsSpan(colliders));
        for (var i = 0; i < colliders.Count; i++)
        {
            var one = colliders[i];
            for (var j = i + 1; j < colliders.Count && colliders[j].Reach.Min.X <= one.Reach.Max.X; j++)
            {
                var other = colliders[j];
                if (one.Reach.Min.Y > other.Reach.Max.Y || other.Reach.Min.Y > one.Reach.Max.Y || !physics.Meet(one, other)) continue;
                if (one.IsHard && other.IsHard)
                {
                    if (!one.IsFlying && !other.IsFlying) continue;
                    if (one.IsFlying) one.Body!.Flight.AddObstacle(one, other);
                    if (other.IsFlying) other.Body!.Flight.AddObstacle(other, one);
                }
                neighbours.Add(one.Id < other.Id ? (one, other) : (other, one));
            }
        }
    }

    /// <summary>A flying collider came up against a solid one. False when it only goes on lying there.</summary>
    public bool AddBounce(Collider flying, Contact contact, float at, bool isThrownBack)
    {
        var pair = flying.Id < contact.Other.Id ? (flying, contact.Other) : (contact.Other, flying);
        if (lasting.TryGetValue(pair, out var touch))
        {
            if (touch.IsSolid && !isThrownBack) return false;
            End(pair, touch);
        }
        lasting[pair] = new Lasting(step, IsSolid: true);
        AddSolid(flying, contact, at);
        return true;
    }

    /// <summary>Compares the neighbours, now that everything has moved, with what touched before.</summary>
    public void Search(List<Collider> colliders)
    {
        foreach (var collider in colliders) collider.Settle();
        foreach (var (one, other) in neighbours)
            if (Hears(one) || Hears(other)) Compare(one, other);
        foreach (var (pair, touch) in lasting)
            if (touch.Step != step) End(pair, touch);
    }

    /// <summary>Calls the components. They may create, move, switch off and destroy whatever they like.</summary>
    public void Tell()
    {
        Tell(exits, Hooks.TriggerExit);
        Tell(enters, Hooks.TriggerEnter);
        Tell(solidEnters, Hooks.SolidEnter);
        Tell(stays, Hooks.TriggerStay);
    }

    private void Compare(Collider one, Collider other)
    {
        var isSolid = !one.IsTrigger && !other.IsTrigger;
        var wasTouching = lasting.TryGetValue((one, other), out var touch);
        if (wasTouching && touch.IsSolid == isSolid)
        {
            if (touch.Step == step || !one.Here.Touches(other.Here)) return;
            if (!isSolid) stays.Add(new Touch(one, other));
        }
        else
        {
            var (mover, met) = one.FlightLength < other.FlightLength ? (other, one) : (one, other);
            if (FirstTouch(mover, met) is not { } meeting) return;
            if (wasTouching) End((one, other), touch);
            if (isSolid) AddSolid(mover, new Contact(met, PointOf(meeting, mover, met), meeting.Normal), meeting.Share);
            else enters.Add(new Touch(one, other, meeting.Share));
        }
        lasting[(one, other)] = new Lasting(step, isSolid);
    }

    private static Meeting? FirstTouch(Collider mover, Collider met)
    {
        var meeting = mover.Flight is { } flight ? flight.Meets(mover.Here, met.Here) : mover.Here.Meets(met.Here, Vector2.Zero);
        // What is solid turns nobody back who is on the way out.
        var isLeaving = mover.IsHard && met.IsHard && meeting is { } found && Vector2.Dot(mover.Body!.Velocity, found.Normal) > 0;
        return isLeaving ? null : meeting;
    }

    private static Vector2 PointOf(Meeting meeting, Collider mover, Collider met)
    {
        var then = mover.Flight is { } flight ? mover.Here.MovedBy(flight.BackTo(meeting.Share)) : mover.Here;
        return then.TouchPoint(met.Here, meeting.Normal);
    }

    private void AddSolid(Collider flying, Contact contact, float at) => solidEnters.Add(flying.Id < contact.Other.Id
        ? new Touch(flying, contact.Other, at, contact.Point, contact.Normal)
        : new Touch(contact.Other, flying, at, contact.Point, -contact.Normal));

    private void End((Collider One, Collider Other) pair, Lasting touch)
    {
        lasting.Remove(pair);
        if (!touch.IsSolid) exits.Add(new Touch(pair.One, pair.Other));
    }

    private void Tell(List<Touch> touches, Hooks hook)
    {
        touches.Sort();
        foreach (var touch in touches)
        {
            var (one, other) = (touch.One, touch.Other);
            if (hook == Hooks.TriggerExit || (one.CanTouch && other.CanTouch))
            {
                Tell(one, hook, new Contact(other, touch.Point, touch.Normal));
                Tell(other, hook, new Contact(one, touch.Point, -touch.Normal));
            }
            else if (hook != Hooks.TriggerStay)
            {
                lasting.Remove((one, other));
            }
        }
        touches.Clear();
    }

    private void Tell(Collider collider, Hooks hook, Contact contact)
    {
        var told = collider.Object;
        for (var i = 0; i < told.Components.Length && told.ActiveInTree; i++)
        {
            var component = told.Components[i];
            if ((component.Hooks & hook) == 0) continue;
            try
            {
                if (hook == Hooks.TriggerEnter) component.TriggerEnter(contact.Other);
                else if (hook == Hooks.TriggerStay) component.TriggerStay(contact.Other);
                else if (hook == Hooks.TriggerExit) component.TriggerExit(contact.Other);
                else component.SolidEnter(contact);
            }
            catch (Exception fault)
            {
                log.Exception(fault, component);
            }
        }
    }

    private static bool Hears(Collider collider)
    {
        const Hooks AnyContact = Hooks.TriggerEnter | Hooks.TriggerStay | Hooks.TriggerExit | Hooks.SolidEnter;
        foreach (var component in collider.Object.Components)
            if ((component.Hooks & AnyContact) != 0) return true;
        return false;
    }

    /// <summary>Nearly sorted since the last step, so this hardly moves anything.</summary>
    private static void SortFromLeft(Span<Collider> colliders)
    {
        for (var i = 1; i < colliders.Length; i++)
        {
            var moving = colliders[i];
            var at = i;
            for (; at > 0 && colliders[at - 1].Reach.Min.X > moving.Reach.Min.X; at--) colliders[at] = colliders[at - 1];
            colliders[at] = moving;
        }
    }

    /// <summary>When a touch was last found, and of which kind it is.</summary>
    private readonly record struct Lasting(int Step, bool IsSolid);

    /// <summary>Two colliders, the lower number first. The normal points towards the first.</summary>
    private readonly record struct Touch(Collider One, Collider Other, float At = 0, Vector2 Point = default, Vector2 Normal = default) : IComparable<Touch>
    {
        public int CompareTo(Touch next)
        {
            var order = At.CompareTo(next.At);
            if (order == 0) order = One.Id.CompareTo(next.One.Id);
            return order == 0 ? Other.Id.CompareTo(next.Other.Id) : order;
        }
    }
}
