/*
 * Places a box in the world by its object's matrix; setting either property makes the base class
 * work the outline out anew.
 */
using System.Numerics;

namespace Engine;

/// <summary>A box that turns and grows with its object.</summary>
public sealed class BoxCollider(Vector2 size) : Collider
{
    public Vector2 Size { get; set => Change(ref field, value); } = size;
    public Vector2 Offset { get; set => Change(ref field, value); }

    private protected override Outline OutlineIn(in Matrix3x2 world)
    {
        var (right, up) = (new Vector2(world.M11, world.M12), new Vector2(world.M21, world.M22));
        var half = Vector2.Abs(Size) / 2 * new Vector2(right.Length(), up.Length());
        // A width scaled to zero leaves no direction, and normalizing it would give NaN.
        return new Outline(Vector2.Transform(Offset, world), right == Vector2.Zero ? Vector2.UnitX : Vector2.Normalize(right), half, 0);
    }
}
