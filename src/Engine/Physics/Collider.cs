using System.Numerics;

namespace Engine;

/// <summary>A shape that touches others. A trigger only reports; a solid one also stops and throws back.</summary>
public abstract class Collider : Component
{
    private static readonly Bounds Nowhere = new(new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));

    private Body? body;
    private int treeVersion = -1;
    private Outline outline;
    private int outlineVersion = -1;

    /// <summary>Reports what comes in and lets it pass. May change while things touch.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>A solid collider that reports its touches as solid ones, but neither stops nor turns what touches it.</summary>
    public bool LetsPass { get; set; }

    /// <summary>One bit for each layer that this collider ignores, beside what the layer table says. May change in flight.</summary>
    public int ExcludedLayers { get; set; }

    /// <summary>A number that stays the collider's own, in the order of creation.</summary>
    public int Id { get; private set; }

    /// <summary>The moving body that carries this collider, or none for a thing that stands.</summary>
    public Body? Body
    {
        get
        {
            var version = Session.Current.Physics.TreeVersion;
            if (treeVersion == version) return body;
            treeVersion = version;
            return body = Object.GetInParents<Body>();
        }
    }

    /// <summary>The upright box around the shape in the world.</summary>
    public Bounds Bounds => Outline.Bounds;

    /// <summary>The point of the shape that is nearest to a place; the place itself when inside.</summary>
    public Vector2 ClosestPoint(Vector2 place) => Outline.ClosestPoint(place);

    /// <summary>Every step asks all colliders, and most of them stand still: so it is kept until the object or the shape changes.</summary>
    internal Outline Outline
    {
        get
        {
            if (outlineVersion != Object.PlaceVersion) (outlineVersion, outline) = (Object.PlaceVersion, OutlineIn(Object.World));
            return outline;
        }
    }

    internal bool IsHard => !IsTrigger && !LetsPass;
    internal bool IsFlying => Body is { Kind: BodyKind.Dynamic };
    internal bool CanTouch => IsRunning && Body is null or { IsRunning: true };
    internal Flight? Flight => Body?.Flight;

    /// <summary>How far the shape came in a step; less than nothing for what no body carries.</summary>
    internal float FlightLength => Flight?.Length ?? -1;

    /// <summary>The shape where it stands at the beginning of a step, and then where it is searched for touches.</summary>
    internal Outline Here { get; private set; }

    /// <summary>The box around everything that the shape may touch in a step.</summary>
    internal Bounds Reach { get; private set; }

    internal void LookAround(float seconds)
    {
        Here = Outline;
        var (bounds, reach) = (Here.Bounds, new Vector2(Flight?.Reach(seconds) ?? 0));
        Reach = CanTouch ? new Bounds(bounds.Min - reach, bounds.Max + reach) : Nowhere;
    }

    /// <summary>The shape after its object's coordinates have been turned into the world's.</summary>
    private protected abstract Outline OutlineIn(in Matrix3x2 world);

    private protected void Change<T>(ref T part, T value) => (part, outlineVersion) = (value, -1);

    internal void Settle() => Here = Flight is { } flight ? Outline.MovedBy(flight.ToEnd) : Outline;

    protected sealed override void OnCreate() => Id = Session.Current.Physics.NextId();
    protected sealed override void OnEnable() => Session.Current.Physics.Add(this);
    protected sealed override void OnDisable() => Session.Current.Physics.Remove(this);
    protected sealed override void OnDestroy() => Session.Current.Physics.Forget(this);
}
