using System.Numerics;

namespace Engine;

/// <summary>The first touch of two solid colliders, seen by one of them. The normal points towards the receiver.</summary>
public readonly record struct Contact(Collider Other, Vector2 Point, Vector2 Normal);

/// <summary>What a ray met, by distance from its start.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
