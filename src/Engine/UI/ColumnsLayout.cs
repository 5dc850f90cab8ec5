using System.Numerics;

namespace Engine;

/// <summary>Places children below each other, from the top, in as few columns of about the same height as have room.</summary>
public sealed class ColumnsLayout(float mostHeight, float spacing = 0) : LayoutGroup
{
    private protected override Vector2 Measure(List<UIRect> children, Vector2 space)
    {
        var content = Vector2.Zero;
        Walk(children, (_, corner, size) => content = Vector2.Max(content, corner + size));
        return content;
    }

    private protected override void Place(List<UIRect> children, Vector2 content, Bounds space)
    {
        var (left, top) = (space.Min.X + (space.Size.X - content.X) * Align.X, space.Max.Y - (space.Size.Y - content.Y) * (1 - Align.Y));
        Walk(children, (child, corner, size) => child.SettlePlace(left + corner.X + size.X * child.Pivot.X, top - corner.Y - size.Y * (1 - child.Pivot.Y)));
    }

    /// <summary>Tells for every child how far its upper left corner is from that of all.</summary>
    private void Walk(List<UIRect> children, Action<UIRect, Vector2, Vector2> tell)
    {
        var height = 0f;
        foreach (var child in children) height += child.Size.Y + spacing;
        var share = height / MathF.Ceiling(height / mostHeight);
        var (corner, right) = (Vector2.Zero, 0f);
        foreach (var child in children)
        {
            var size = child.Size;
            if (corner.Y + size.Y / 2 > share) corner = new(right, 0);
            tell(child, corner, size);
            right = Math.Max(right, corner.X + size.X + spacing);
            corner.Y += size.Y + spacing;
        }
    }
}
