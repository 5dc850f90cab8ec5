using System.Numerics;

namespace Engine;

public sealed partial class PhysicsWorld
{
    /// <summary>Fills <paramref name="hits"/> with everything on the ray, nearest first. What contains or touches the start is not met.</summary>
    public void RayCastAll(Vector2 from, Vector2 direction, float length, int layerMask, List<RayHit> hits) =>
        CircleCastAll(from, 0, direction, length, layerMask, hits);

    /// <summary>The same for a circle that flies along the ray. A hit's point is where the middle of the circle then is.</summary>
    public void CircleCastAll(Vector2 from, float radius, Vector2 direction, float length, int layerMask, List<RayHit> hits)
    {
        hits.Clear();
        var start = Outline.Circle(from, radius);
        var path = Vector2.Normalize(direction) * length;
        foreach (var collider in colliders)
        {
            if (!IsOn(collider, layerMask)) continue;
            var outline = collider.Outline;
            if (start.Meets(outline, path) is not { } hit || start.Touches(outline)) continue;
            hits.Add(new RayHit(collider, from + path * hit.Share, hit.Normal, length * hit.Share));
        }
        hits.Sort(static (one, other) => one.Distance != other.Distance ? one.Distance.CompareTo(other.Distance) : one.Collider.Id.CompareTo(other.Collider.Id));
    }

    /// <summary>Fills <paramref name="found"/> with the colliders that a turned box touches, also those placed a moment ago.</summary>
    public void OverlapBox(Vector2 center, Vector2 size, float degrees, int layerMask, List<Collider> found) =>
        Overlap(Outline.Box(center, size, degrees), layerMask, found);

    public void OverlapCircle(Vector2 center, float radius, int layerMask, List<Collider> found) =>
        Overlap(Outline.Circle(center, radius), layerMask, found);

    private void Overlap(in Outline outline, int layerMask, List<Collider> found)
    {
        found.Clear();
        foreach (var collider in colliders)
            if (IsOn(collider, layerMask) && outline.Touches(collider.Outline)) found.Add(collider);
        found.Sort(static (one, other) => one.Id.CompareTo(other.Id));
    }

    private static bool IsOn(Collider collider, int layerMask) => (layerMask >> collider.Object.Layer & 1) != 0 && collider.CanTouch;
}
