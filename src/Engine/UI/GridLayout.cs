using System.Numerics;

namespace Engine;

/// <summary>Places children in rows of equal cells, like words on a page. Each stands in the middle of its cell and keeps its size.</summary>
public sealed class GridLayout(Vector2 cell, Vector2 spacing = default) : LayoutGroup
{
    private int columns;

    public Vector2 Cell { get; set => Change(ref field, value); } = cell;
    public Vector2 Spacing { get; set => Change(ref field, value); } = spacing;

    /// <summary>Cells in a row; 0 for as many as the rectangle holds.</summary>
    public int Columns { get; set => Change(ref field, value); }

    private protected override Vector2 Measure(List<UIRect> children, Vector2 space)
    {
        var room = (int)((space.X + Spacing.X + 0.01f) / (Cell.X + Spacing.X));
        columns = Math.Max(1, Columns > 0 ? Columns : Math.Min(room, children.Count));
        var cells = new Vector2(Math.Min(columns, children.Count), (children.Count + columns - 1) / columns);
        return children.Count == 0 ? Vector2.Zero : cells * (Cell + Spacing) - Spacing;
    }

    private protected override void Place(List<UIRect> children, Vector2 content, Bounds space)
    {
        var free = space.Size - content;
        var corner = new Vector2(space.Min.X + free.X * Align.X, space.Max.Y - free.Y * (1 - Align.Y));
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            var middle = corner + new Vector2(i % columns, -(i / columns)) * (Cell + Spacing) + new Vector2(Cell.X, -Cell.Y) / 2;
            var place = middle + (child.Pivot - Anchors.Middle) * child.Size;
            child.SettlePlace(place.X, place.Y);
        }
    }
}
