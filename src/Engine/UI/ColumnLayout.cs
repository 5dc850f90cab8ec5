/*
 * Stacks children in one column: Measure takes the widest child and the sum of heights and gaps,
 * and Place aligns a block of that height in the space, then settles the children downwards.
 */
using System.Numerics;

namespace Engine;

/// <summary>Places children below each other, from the top.</summary>
public sealed class ColumnLayout(float spacing = 0) : LayoutGroup
{
    public float Spacing { get; set => Change(ref field, value); } = spacing;

    private protected override Vector2 Measure(List<UIRect> children, Vector2 space)
    {
        var content = new Vector2(0, Spacing * Math.Max(0, children.Count - 1));
        foreach (var child in children)
        {
            var size = child.Size;
            content = new(Math.Max(content.X, size.X), content.Y + size.Y);
        }
        return content;
    }

    private protected override void Place(List<UIRect> children, Vector2 content, Bounds space)
    {
        // Align.Y 1 puts the block at the top, 0 at the bottom; with 40 units to spare, 0.5 starts
        // it 20 below the top.
        var top = space.Max.Y - (space.Size.Y - content.Y) * (1 - Align.Y);
        foreach (var child in children)
        {
            var size = child.Size;
            // The place is that of the pivot, so the part of the height above it is taken off the
            // top edge.
            child.SettlePlace(AcrossPlace(space.Min.X, space.Size.X, size.X, Align.X, child.Pivot.X), top - size.Y * (1 - child.Pivot.Y), keepX: child.GrowsSideways);
            top -= size.Y + Spacing;
        }
    }
}
