namespace Game;

/// <summary>Draws the map of an act: what waits at every place of a grid, the ways over it, and of the places only those that a way touches.</summary>
public static class MapGenerator
{
    /// <summary>The first layer with champions and rests.</summary>
    private const int FirstHardLayer = 5;

    /// <summary>The one before the last rest.</summary>
    private const int LayerWithoutRest = 13;

    /// <summary>Where a shop opens when chance has given none: better in the middle of the act, else anywhere behind the first step.</summary>
    private static readonly (int First, int Last)[] shopLayers = [(7, 12), (1, 13)];

    /// <param name="hasFewerRests">The watch of the run takes some of them away.</param>
    public static Map GetMap(MapConfig config, bool hasFewerRests = false)
    {
        float[] distances = [.. config.layers.Select(static layer => layer.distanceFromPreviousLayer.GetValue())];
        var grid = new MapGrid();
        for (var layer = 0; layer < config.layers.Count; layer++) PlaceLayer(layer, distances[..(layer + 1)].Sum());
        var ways = MapWays.Draw(config);
        RandomizeNodePositions();
        foreach (var way in ways) grid.Connect(way);
        grid.RemoveCrossConnections();
        var map = new Map
        {
            gameVersion = GameVersion.Text,
            configName = config.CodeName,
            bossNodeName = Look(NodeType.Boss).CodeName,
            nodes = [.. grid.Nodes.Where(static node => !node.HasNoConnections())],
        };
        ShopCheck(map);
        return map;

        void PlaceLayer(int number, float height)
        {
            var layer = config.layers[number];
            List<Node> places = [];
            for (var column = 0; column < config.GridWidth; column++)
            {
                var isRandom = Rng.Value() < layer.randomizeNodes && config.randomNodes.Any(kind => config.Looks(kind).Count > 0);
                var kind = Allowed(isRandom ? SelectRandomNode(grid.Below(column, number), hasFewerRests) : layer.nodeType, number);
                places.Add(new()
                {
                    point = new(column, number),
                    nodeType = kind,
                    blueprintName = Look(kind).CodeName,
                    position = new(layer.nodesApartDistance * (column - config.GridWidth * 0.5f), height),
                });
            }
            grid.Add(places);
        }

        NodeBlueprint Look(NodeType kind)
        {
            var looks = config.Looks(kind);
            return looks[Rng.Lists.Range(0, looks.Count)];
        }

        // A map that somebody has drawn by hand, not with a ruler.
        void RandomizeNodePositions()
        {
            foreach (var node in grid.Nodes)
            {
                var layer = config.layers[node.point.y];
                var (x, y) = (Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f));
                var distance = y < 0 ? distances[node.point.y] : distances.ElementAtOrDefault(node.point.y + 1);
                node.position = new(node.position.x + x * layer.nodesApartDistance * layer.randomizePosition, node.position.y + y * distance * layer.randomizePosition);
            }
        }
    }

    /// <summary>Sees to it that the act has a shop.</summary>
    public static void ShopCheck(Map map)
    {
        if (map.nodes.Exists(static node => node.nodeType == NodeType.Merchant)) return;
        foreach (var (first, last) in shopLayers)
        {
            var battles = map.nodes.FindAll(node => node.nodeType == NodeType.Enemy && node.point.y >= first && node.point.y <= last);
            if (battles.Count == 0) continue;
            var shop = Rng.Pick(battles);
            (shop.nodeType, shop.blueprintName) = (NodeType.Merchant, NodeBlueprint.Merchant);
            return;
        }
    }

    /// <summary>Only strange meetings follow upon each other; anything else makes way for a battle.</summary>
    private static NodeType SelectRandomNode(IEnumerable<Node> below, bool hasFewerRests)
    {
        var roll = Rng.Range(0, 100);
        var kind = hasFewerRests
            ? roll switch { < 42 => NodeType.Event, < 62 => NodeType.EliteEnemy, < 77 => NodeType.RestSite, < 90 => NodeType.Merchant, _ => NodeType.Upgrade }
            : roll switch { < 40 => NodeType.Event, < 57 => NodeType.EliteEnemy, < 82 => NodeType.RestSite, < 92 => NodeType.Merchant, _ => NodeType.Upgrade };
        return kind != NodeType.Event && below.Any(node => node.nodeType == kind) ? NodeType.Enemy : kind;
    }

    private static NodeType Allowed(NodeType kind, int layer) => kind switch
    {
        NodeType.EliteEnemy when layer < FirstHardLayer => NodeType.Enemy,
        NodeType.RestSite when layer is < FirstHardLayer or LayerWithoutRest => NodeType.Enemy,
        _ => kind,
    };
}
