/*
 * Generates a thousand maps and checks what must hold on each: a single boss on layer 15, links
 * that both ends know, ways that do not cross, and the layers where elites, rests and treasures
 * may lie. A second test hands ShopCheck small maps made by hand, to see which place becomes a
 * shop when there is none.
 */
namespace Game.Tests;

public sealed class MapGeneratorTests
{
    [Fact]
    public void EveryMapCanBeWalkedToItsLord()
    {
        using var game = new PlayedGame(() => { });
        var maps = Catalogue.Read(Path.Combine(game.Session.Platform.ContentFolder, "data")).Maps;
        Assert.Equal(3, maps.Count);
        var starts = new HashSet<int>();
        for (var i = 0; i < 1000; i++)
        {
            // The remainders by 3 and by 2 run through all six pairs of map and rest setting in
            // every six rounds.
            var (config, hasFewerRests) = (maps[i % 3], i % 2 == 0);
            var map = MapGenerator.GetMap(config, hasFewerRests);
            Assert.Equal([new GridPoint(2, 15)], PointsOf(map, NodeType.Boss));
            starts.Add(map.nodes.Count(node => node.point.y == 0));
            AssertEveryNodeLiesOnAWay(map);
            AssertNoWaysCross(map);

            Assert.NotEmpty(PointsOf(map, NodeType.Merchant));
            Assert.All(PointsOf(map, NodeType.EliteEnemy), point => Assert.InRange(point.y, 5, 13));
            Assert.All(PointsOf(map, NodeType.RestSite), point => Assert.True(point.y is >= 5 and not 13));
            Assert.All(map.nodes.Where(node => node.point.y == 8), node => Assert.Equal(NodeType.Treasure, node.nodeType));
            Assert.All(map.nodes, node => Assert.Equal(node.nodeType, config.nodeBlueprints.Single(look => look.CodeName == node.blueprintName).nodeType));
            Assert.Equal((config.CodeName, 0, false, -1, -1), (map.configName, map.path.Count, map.preClearCheck, map.preEnemyIndex, map.preRandomEventIndex));
        }
        // Over all the maps each number of starting places from 1 to 5 has to turn up, and no
        // other.
        Assert.Equal([1, 2, 3, 4, 5], starts.Order());
    }

    /// <summary>Most of all where nothing but battles is left.</summary>
    [Theory]
    [InlineData("Enemy 3, Enemy 9, Enemy 10", 9, 10)]
    [InlineData("Enemy 0, Enemy 3, Event 9", 3, 3)]
    [InlineData("Enemy 0, Event 9", null, null)]
    [InlineData("Enemy 9, Merchant 10", 10, 10)]
    public void AnActWithoutAShopGetsOne(string places, int? first, int? last)
    {
        using var game = new PlayedGame(() => { });
        var words = places.Split(", ").Select(static place => place.Split(' '));
        var map = new Map { nodes = [.. words.Select(static place => new Node { nodeType = Enum.Parse<NodeType>(place[0]), point = new(1, int.Parse(place[1])) })] };
        // In the first row the battle on 9 or 10 must give way, not the one on 3. In the second
        // only 3 will do, as a battle on layer 0 is left alone; in the third that leaves no
        // candidate. In the last a shop is there already, and a second one would fail Single.
        MapGenerator.ShopCheck(map);
        var shops = PointsOf(map, NodeType.Merchant);
        if (first is null) Assert.Empty(shops);
        else Assert.InRange(Assert.Single(shops).y, first.Value, last!.Value);
    }

    private static List<GridPoint> PointsOf(Map map, NodeType kind) => [.. map.nodes.Where(node => node.nodeType == kind).Select(node => node.point)];

    /// <summary>Neighbours know each other, and only the first layer has none below, only the lord none above.</summary>
    private static void AssertEveryNodeLiesOnAWay(Map map)
    {
        foreach (var node in map.nodes)
        {
            // The pairs are compared for equality, so the rule holds in both directions. As every
            // link climbs exactly one layer, each node then lies on a way from layer 0 to the
            // boss.
            Assert.Equal((node.point.y == 0, node.nodeType == NodeType.Boss), (node.incoming.Count == 0, node.outgoing.Count == 0));
            Assert.All(node.outgoing, next => Assert.True(next.y == node.point.y + 1 && map.GetNode(next)!.incoming.Contains(node.point)));
        }
    }

    private static void AssertNoWaysCross(Map map)
    {
        // Two neighbours may share a target but not swap sides: columns 1, 2 beside 2, 3 pass,
        // while 1, 2 beside 1 fail. Max and Min would throw on a node without ways, so this must
        // run after the check that only the boss has none; it has no neighbour on its layer.
        foreach (var layer in map.nodes.GroupBy(node => node.point.y))
            foreach (var node in layer)
                foreach (var other in layer.Where(other => other.point.x > node.point.x))
                    Assert.True(node.outgoing.Max(next => next.x) <= other.outgoing.Min(next => next.x));
    }
}
