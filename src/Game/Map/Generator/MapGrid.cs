namespace Game;

/// <summary>The places of a map that is being drawn, by layer and column, and how they are connected.</summary>
internal sealed class MapGrid
{
    private readonly List<List<Node>> layers = [];

    public IEnumerable<Node> Nodes => layers.SelectMany(static layer => layer);

    private Node this[GridPoint point] => layers[point.y][point.x];

    public void Add(List<Node> layer) => layers.Add(layer);

    /// <summary>The places from which a way can lead to a column of a layer.</summary>
    public IEnumerable<Node> Below(int column, int layer) => layer == 0 ? [] : layers[layer - 1].Where(node => Math.Abs(node.point.x - column) <= 1);

    public void Connect(List<GridPoint> way)
    {
        for (var i = 1; i < way.Count; i++) Connect(this[way[i - 1]], this[way[i]]);
    }

    /// <summary>Where two ways cross, both may go straight on instead, and one of them or both end.</summary>
    public void RemoveCrossConnections()
    {
        for (var column = 0; column < layers[0].Count - 1; column++)
        {
            for (var layer = 0; layer < layers.Count - 1; layer++)
            {
                var (node, right) = (layers[layer][column], layers[layer][column + 1]);
                var (top, topRight) = (layers[layer + 1][column], layers[layer + 1][column + 1]);
                if (!node.outgoing.Contains(topRight.point) || !right.outgoing.Contains(top.point)) continue;
                Connect(node, top);
                Connect(right, topRight);
                var roll = Rng.Value();
                if (roll < 0.6f) Disconnect(node, topRight);
                if (roll is < 0.2f or >= 0.6f) Disconnect(right, top);
            }
        }
    }

    private static void Connect(Node from, Node to)
    {
        from.AddOutgoing(to.point);
        to.AddIncoming(from.point);
    }

    private static void Disconnect(Node from, Node to)
    {
        from.RemoveOutgoing(to.point);
        to.RemoveIncoming(from.point);
    }
}
