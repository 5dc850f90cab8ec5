using System.Numerics;

namespace Engine;

/// <summary>Places children in rows of equal cells, like words on a page.</summary>
public sealed class GridLayout(Vector2 cell, Vector2 spacing = default) : LayoutGroup
{
    public Vector2 Cell { get; set; } = cell;
    public Vector2 Spacing { get; set; } = spacing;

    /// <summary>Cells in a row; 0 for as many as the rectangle holds.</summary>
    public int Columns { get; set; }
}
