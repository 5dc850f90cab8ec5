using System.Numerics;

namespace Engine;

/// <summary>Moves bodies, reports who touches whom in a fixed order, and answers what lies where.</summary>
public sealed class PhysicsWorld
{
    internal PhysicsWorld(Session session) { }

    /// <summary>Says that two layers touch; layers that were never named together ignore each other.</summary>
    public void LetMeet(int layer, params int[] others) => throw new NotImplementedException();

    /// <summary>Lets two colliders ignore each other, or meet again.</summary>
    public void Ignore(Collider one, Collider other, bool ignore = true) => throw new NotImplementedException();

    /// <summary>Fills <paramref name="hits"/> with everything on the ray, nearest first. What contains the start is not met.</summary>
    public void RayCastAll(Vector2 from, Vector2 direction, float length, int layerMask, List<RayHit> hits) => throw new NotImplementedException();

    /// <summary>Fills <paramref name="found"/> with the colliders that a turned box touches, also those placed a moment ago.</summary>
    public void OverlapBox(Vector2 center, Vector2 size, float degrees, int layerMask, List<Collider> found) => throw new NotImplementedException();

    public void OverlapCircle(Vector2 center, float radius, int layerMask, List<Collider> found) => throw new NotImplementedException();

    internal void Step(float seconds) { }
}
