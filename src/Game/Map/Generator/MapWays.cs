namespace Game;

/// <summary>The ways through an act: from some places of its first layer to some of the last one, and on to the lord.</summary>
internal static class MapWays
{
    public static List<List<GridPoint>> Draw(MapConfig config)
    {
        var (width, lordLayer) = (config.GridWidth, config.layers.Count - 1);
        var lord = new GridPoint(width % 2 == 1 ? width / 2 : width / 2 - Rng.Range(0, 2), lordLayer);
        var starts = Columns(DrawStartCount());
        var ends = Columns(config.numOfPreBossNodes.GetValue());
        var count = Math.Max(starts.Count, ends.Count) + Math.Max(config.extraPaths, 0);
        return [.. Enumerable.Range(0, count).Select(i => Way(starts[i % starts.Count], new(ends[i % ends.Count], lordLayer - 1), width).Append(lord).ToList())];

        List<int> Columns(int count)
        {
            List<int> all = [.. Enumerable.Range(0, width)];
            Rng.Lists.Shuffle(all);
            return all[..count];
        }
    }

    private static int DrawStartCount() => Rng.Range(0, 100) switch { < 2 => 1, < 10 => 2, < 30 => 3, < 60 => 4, _ => 5 };

    /// <summary>Wanders by no more than a column from layer to layer, and never so far off that it would miss its end.</summary>
    private static List<GridPoint> Way(int column, GridPoint to, int width)
    {
        List<GridPoint> way = [new(column, 0)];
        for (var layer = 1; layer < to.y; layer++)
        {
            int[] next = [column, column - 1, column + 1];
            column = Rng.Pick([.. next.Where(x => x >= 0 && x < width && Math.Abs(to.x - x) <= to.y - layer)]);
            way.Add(new(column, layer));
        }
        way.Add(to);
        return way;
    }
}
