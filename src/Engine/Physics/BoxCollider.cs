using System.Numerics;

namespace Engine;

/// <summary>A box that turns and grows with its object.</summary>
public sealed class BoxCollider(Vector2 size) : Collider
{
    public Vector2 Size { get; set; } = size;
    public Vector2 Offset { get; set; }
}
