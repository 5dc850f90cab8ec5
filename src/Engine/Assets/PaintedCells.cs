using System.Numerics;

namespace Engine;

/// <summary>
/// Where a large picture has paint. Landscapes are mostly air, and the graphics card takes as long for air as for paint, so they are drawn in
/// cells, without the empty ones. All cells lie in one grid: whatever turns the picture, no gap opens between them.
/// </summary>
internal static class PaintedCells
{
    /// <summary>In pixels.</summary>
    private const int Size = 64;

    /// <summary>A picture with less air than this is drawn in one piece.</summary>
    private const float LeastAir = 0.2f;

    /// <summary>The cells with paint, as shares of the picture from its lower left corner; none when it shall be drawn in one piece.</summary>
    public static Bounds[] Find(ReadOnlySpan<uint> pixels, int start, int rowLength, int width, int height)
    {
        var (columns, rows) = (width / Size, height / Size);
        if (columns * rows < 4) return [];
        List<Bounds> cells = [];
        for (var row = 0; row < rows; row++)
        for (var column = 0; column < columns; column++)
        {
            // One pixel more on each side: what lies there shines into the cell.
            var (left, right) = (Math.Max(0, column * width / columns - 1), Math.Min(width, (column + 1) * width / columns + 2));
            var (top, bottom) = (Math.Max(0, row * height / rows - 1), Math.Min(height, (row + 1) * height / rows + 2));
            var isEmpty = true;
            for (var y = top; y < bottom && isEmpty; y++) isEmpty = !pixels.Slice(start + y * rowLength + left, right - left).ContainsAnyExcept(0u);
            if (!isEmpty) cells.Add(new Bounds(Share(column, rows - row - 1), Share(column + 1, rows - row)));
        }
        return cells.Count < (1 - LeastAir) * columns * rows ? [.. cells] : [];

        Vector2 Share(int column, int row) => new Vector2(column, row) / new Vector2(columns, rows);
    }
}
