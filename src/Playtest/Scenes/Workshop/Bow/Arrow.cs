/*
 * Make joins a Solid, whose place is the arrow's tip, to a picture. Until IsStuck is set, each
 * update moves the tip, turns the picture along the flight and looks for a solid that covers the
 * tip. A hit deals damage once, and from then on the arrow follows what it hit at a fixed offset.
 * The shadow is a root object of its own, so the arrow has to destroy it.
 */
using System.Numerics;

namespace Playtest;

/// <summary>Flies in an arc, points where it flies, and sticks in whatever it hits.</summary>
public sealed class Arrow : Component
{
    public const float Gravity = 9.81f;

    private Solid solid = null!, shadow = null!;
    private Solid? hit;
    private Vector3 fromHit;

    public float lifeTime { get; init; } = 5;
    public float damage { get; init; } = 10;

    public required Sprite Picture { get; init; }
    public Vector3 Velocity { get; private set; }

    /// <summary>Sticks in the ground, or in somebody.</summary>
    public bool IsStuck { get; private set; }

    public static SceneObject Make(Vector3 place, Vector3 velocity)
    {
        var picture = new Sprite("shot-arrow");
        return new("Arrow")
        {
            Components = [new Solid { Place = place }, new Arrow { Picture = picture, Velocity = velocity }],
            Children = [new("Picture") { Components = [picture] }],
        };
    }

    protected override void OnCreate()
    {
        solid = Object.Get<Solid>()!;
        shadow = new();
        Scenes.Add(new SceneObject("Shadow") { Components = [shadow], Children = [new("Picture") { LocalScale = new(0.3f), Components = [new Sprite("fx-shadow")] }] });
        // Counts from the making of the arrow, so time spent stuck is part of it.
        Object.Destroy(after: lifeTime);
        Face();
    }

    protected override void OnDestroy() => shadow.Object.Destroy();

    protected override void OnUpdate()
    {
        if (!IsStuck) Fly();
        else if (hit.Exists) solid.Place = hit.Place + fromHit;
        shadow.Place = solid.Place with { Y = 0 };
    }

    private void Fly()
    {
        var (time, fall) = (Time.Delta, new Vector3(0, -Gravity, 0) * Time.Delta);
        // Half of the frame's fall belongs to the way and the whole of it to the speed below. With
        // steady gravity that gives the same arc at any frame rate, but only if the place is moved
        // before the speed changes.
        solid.Place += (Velocity + fall / 2) * time;
        Velocity += fall;
        Face();
        // A Solid without a Body covers nothing, so the arrow cannot hit itself, a shadow or the
        // archer.
        hit = Scenes.FindAll<Solid>().Find(other => other.Covers(solid.Place));
        if (hit.Exists)
        {
            IsStuck = true;
            // Covers allows 0.25 in depth to either side. Less the thickness of 0.5, the arrow
            // ends 0.25 to 0.75 nearer to the eye than its target, and so is sorted before it.
            fromHit = solid.Place - hit.Place - Eye.Across(Vector2.Zero, away: Solid.Thickness); // where the body does not hide it
            hit.Object.Get<IDamageable>()?.TakeDamage(damage);
        }
        else if (solid.Place.Y <= 0)
        {
            IsStuck = true;
            ShowcaseScene.Play("arrowHit");
        }
    }

    /// <summary>Seen from behind, an arrow is shorter than from the side. Its place is that of its tip.</summary>
    private void Face()
    {
        // A speed near zero has no direction to normalize; the picture keeps its last one.
        if (Velocity.Length() < 0.1f) return;
        var seen = Eye.See(solid.Place + Vector3.Normalize(Velocity)) - Eye.See(solid.Place);
        var (across, tip) = (new Vector2(seen.X, seen.Y), Picture.Picture!.Area.Max.X / 100);
        // Moves the picture back so that its tip stays on the place. If a unit of flight looks 0.6
        // long, picture and shift both shrink to 0.6.
        Picture.Object.LocalPosition = -tip * across;
        Picture.Object.LocalRotation = Angle.Of(across);
        Picture.Object.LocalScale = new(Math.Max(0.3f, across.Length()), 1);
    }
}
