using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>The map of an act, as it is saved: its nodes, the way through them, and what was drawn for the node being played.</summary>
public sealed class Map : IJsonOnDeserialized
{
    public string gameVersion = "0.0.0";
    public List<Node> nodes = [];

    /// <summary>The nodes entered so far, in order.</summary>
    public List<GridPoint> path = [];
    public string bossNodeName = "";
    public string configName = "";

    /// <summary>The last node of the path has been cleared.</summary>
    public bool preClearCheck;

    /// <summary>What was drawn for the node being played: an encounter, a game of the treasure room. -1 for nothing yet.</summary>
    public int preEnemyIndex = -1;

    /// <summary>What an event node turned into. -1 for nothing yet.</summary>
    public int preRandomEventIndex = -1;

    /// <summary>The number of the strange meeting in it. -1 for none yet.</summary>
    public int preMysteryEventID = -1;

    public Node? GetNode(GridPoint point) => nodes.Find(node => node.point == point);

    public Node? GetBossNode() => nodes.Find(node => node.nodeType == NodeType.Boss);

    /// <summary>The act's lord is beaten; the next act has a map of its own.</summary>
    public bool IsOver() => preClearCheck && GetBossNode() is { } lord && path.Contains(lord.point);

    /// <summary>Whether the player may enter a node now: the one that is not cleared yet, else one that the way leads to.</summary>
    public bool IsOpen(Node node)
    {
        if (path is not [.., var last]) return node.point.y == 0;
        return preClearCheck ? GetNode(last)?.outgoing.Contains(node.point) == true : node.point == last;
    }

    /// <summary>Notes the way into a node. One that was left before it was cleared is entered again as it was.</summary>
    public void Enter(Node node)
    {
        if (path.Count > 0 && !preClearCheck) return;
        path.Add(node.point);
        preClearCheck = false;
    }

    /// <summary>Notes that the node being played is behind the player, and forgets what was drawn for it.</summary>
    public void Clear()
    {
        preClearCheck = true;
        preEnemyIndex = preRandomEventIndex = preMysteryEventID = -1;
    }

    public float DistanceBetweenFirstAndLastLayers() =>
        GetBossNode() is { } last && nodes.Find(node => node.point.y == 0) is { } first ? last.position.y - first.position.y : 0;

    /// <summary>On a map without a lord, or off the way, the player would be stuck for good.</summary>
    void IJsonOnDeserialized.OnDeserialized()
    {
        if (nodes.Contains(null!) || GetBossNode() is null || path.Exists(point => GetNode(point) is null)) throw new JsonException("The map leads nowhere.");
    }
}
