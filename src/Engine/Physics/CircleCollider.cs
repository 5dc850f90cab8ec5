using System.Numerics;

namespace Engine;

/// <summary>A circle that grows with its object.</summary>
public sealed class CircleCollider(float radius) : Collider
{
    public float Radius { get; set; } = radius;
    public Vector2 Offset { get; set; }
}
