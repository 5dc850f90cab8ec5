/*
 * Gives the base class a circle's world outline, worked out anew after either property is set.
 */
using System.Numerics;

namespace Engine;

/// <summary>A circle that grows with its object.</summary>
public sealed class CircleCollider(float radius) : Collider
{
    public float Radius { get; set => Change(ref field, value); } = radius;
    public Vector2 Offset { get; set => Change(ref field, value); }

    private protected override Outline OutlineIn(in Matrix3x2 world)
    {
        // The larger axis scale wins: radius 2 scaled by (1, 3) becomes 6, still round.
        var scale = Math.Max(new Vector2(world.M11, world.M12).Length(), new Vector2(world.M21, world.M22).Length());
        return Outline.Circle(Vector2.Transform(Offset, world), Math.Abs(Radius) * scale);
    }
}
