/*
 * Scores each open node by its own value plus the best chain of nodes that can follow it, and
 * picks the highest score.
 */
namespace Playtest;

/// <summary>Chooses the way over the map.</summary>
internal static class Route
{
    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>The open place behind which the best way lies, as things are now.</summary>
    public static Node Next(Map map)
    {
        var known = new Dictionary<GridPoint, float>();
        return map.nodes.Where(map.IsOpen).MaxBy(Worth)!;

        float Worth(Node node)
        {
            if (known.TryGetValue(node.point, out var worth)) return worth;
            // DefaultIfEmpty gives a node with no way onward 0 ahead, where Max alone would throw.
            var ahead = node.outgoing.Select(point => Worth(map.GetNode(point)!)).DefaultIfEmpty().Max();
            return known[node.point] = Of(node.nodeType) + ahead;
        }
    }

    private static float Of(NodeType place)
    {
        var hp = Game.Saves.Run.saveStats!;
        // The cast keeps the fraction. At 35 of 70 HP health is 0.5, so a rest site gives 3 and an
        // elite enemy -2; at full health they give 0.5 and 2.5.
        var health = (float)hp.CurrentHp / hp.MaxHp;
        return place switch
        {
            NodeType.EliteEnemy => health > 0.7f ? 2.5f : -2,
            NodeType.RestSite => 0.5f + 5 * (1 - health),
            NodeType.Merchant => Game.Purse.Coins >= 120 ? 2.5f : 0.5f,
            NodeType.Treasure => 3,
            NodeType.Upgrade => 2.5f,
            NodeType.Event => 1.5f,
            _ => 1,
        };
    }
}
