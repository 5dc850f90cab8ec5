/*
 * Sums widths and gaps in Measure, then walks the same children in Place, which LayoutGroup calls
 * afterwards with the measured content.
 */
using System.Numerics;

namespace Engine;

/// <summary>Places children side by side, from the left.</summary>
public sealed class RowLayout(float spacing = 0) : LayoutGroup
{
    public float Spacing { get; set => Change(ref field, value); } = spacing;

    private protected override Vector2 Measure(List<UIRect> children, Vector2 space)
    {
        // Gaps lie only between children: three of width 100 with spacing 10 need 320. Max keeps
        // an empty row at 0.
        var content = new Vector2(Spacing * Math.Max(0, children.Count - 1), 0);
        foreach (var child in children)
        {
            var size = child.Size;
            content = new(content.X + size.X, Math.Max(content.Y, size.Y));
        }
        return content;
    }

    private protected override void Place(List<UIRect> children, Vector2 content, Bounds space)
    {
        // With 400 of space, 320 of content and Align.X 0.5, the row starts 40 in.
        var left = space.Min.X + (space.Size.X - content.X) * Align.X;
        foreach (var child in children)
        {
            var size = child.Size;
            child.SettlePlace(left + size.X * child.Pivot.X, AcrossPlace(space.Min.Y, space.Size.Y, size.Y, Align.Y, child.Pivot.Y), keepY: child.GrowsUp);
            left += size.X + Spacing;
        }
    }
}
