using System.Numerics;

namespace Engine;

public enum BodyKind
{
    /// <summary>Flies and falls, and is thrown back by what is solid.</summary>
    Dynamic,

    /// <summary>Goes where it is told, through everything.</summary>
    Kinematic,

    /// <summary>Stands.</summary>
    Static,
}

/// <summary>
/// Lets the physics move an object, with all colliders on it and below it. In physics steps and contacts the object stands
/// where the body is; in updates it stands where it is drawn, between the last two steps. Placing the object places the body.
/// </summary>
public sealed class Body : Component
{
    private const float Gravity = 9.81f;

    private Pose now;
    private Pose before;
    private Pose after;
    private Pose given;
    private int givenVersion;

    public Body() => Flight = new Flight(this);

    public BodyKind Kind { get; set; }

    /// <summary>Units a second. What flies by this meets everything on its way, however fast it is.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public float AngularVelocity { get; set; }

    /// <summary>The share of the usual weight with which a dynamic body falls.</summary>
    public float GravityScale { get; set; }

    /// <summary>The share of its speed that a dynamic body loses in a second, while that share is small.</summary>
    public float LinearDamping { get; set; }
    public float AngularDamping { get; set; }
    public bool FreezeRotation { get; set; } = true;

    /// <summary>Share of the speed that is left after a solid contact: 1 for shots that code reflects, less for what shall come to rest.</summary>
    public float Bounciness { get; set; } = 1;

    /// <summary>How much a solid contact slows the body along the surface.</summary>
    public float Friction { get; set; }

    internal Flight Flight { get; }

    /// <summary>Puts the body somewhere else in the next step, touching what lies there but nothing on the way.</summary>
    public void MoveTo(Vector2 position) => now.Position = position;

    /// <summary>Changes the speed at once. Every body weighs 1.</summary>
    public void Push(Vector2 impulse) => Velocity += impulse;

    /// <summary>Puts the object where the body is, as the game's code shall see it in a step.</summary>
    internal void ShowNow()
    {
        FollowObject();
        PlaceObject(now);
    }

    /// <summary>Puts the object between the last two steps, where it shall be drawn.</summary>
    internal void ShowBetween(float share)
    {
        FollowObject();
        PlaceObject(new Pose(before.Position + (after.Position - before.Position) * share, before.Rotation + (after.Rotation - before.Rotation) * share));
    }

    internal void BeginStep(float seconds)
    {
        ShowNow();
        if (Kind == BodyKind.Static) (Velocity, AngularVelocity) = (Vector2.Zero, 0);
        if (Kind == BodyKind.Dynamic)
        {
            Velocity = (Velocity - new Vector2(0, Gravity * GravityScale * seconds)) / (1 + LinearDamping * seconds);
            AngularVelocity /= 1 + AngularDamping * seconds;
        }
        Flight.Begin(now.Position);
    }

    internal void Move(float seconds, Touches touches)
    {
        now = new Pose(Flight.Fly(seconds, touches), FreezeRotation ? now.Rotation : now.Rotation + AngularVelocity * seconds);
        (before, after) = (after, now);
        PlaceObject(now);
    }

    protected override void OnCreate() => Session.Current.Physics.TreeChanged();
    protected override void OnDestroy() => Session.Current.Physics.TreeChanged();

    protected override void OnEnable()
    {
        now = before = after = given = new Pose(Object.Position, Object.Rotation);
        givenVersion = Object.PlaceVersion;
        Session.Current.Physics.Add(this);
    }

    protected override void OnDisable() => Session.Current.Physics.Remove(this);

    /// <summary>Where the game has put the object since the body last did, there the body goes. What the game left alone stays as it is.</summary>
    private void FollowObject()
    {
        if (Object.PlaceVersion == givenVersion) return;
        var place = new Pose(Object.Position, Object.Rotation);
        if (place.Position != given.Position) now.Position = before.Position = after.Position = place.Position;
        if (place.Rotation != given.Rotation) now.Rotation = before.Rotation = after.Rotation = place.Rotation;
        (given, givenVersion) = (place, Object.PlaceVersion);
    }

    private void PlaceObject(Pose place)
    {
        if (place.Position != given.Position) Object.Position = place.Position;
        if (place.Rotation != given.Rotation) Object.Rotation = place.Rotation;
        if (Object.PlaceVersion != givenVersion) (given, givenVersion) = (new Pose(Object.Position, Object.Rotation), Object.PlaceVersion);
    }

    private record struct Pose(Vector2 Position, float Rotation);
}
