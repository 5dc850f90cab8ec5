namespace Game;

/// <summary>The map of an act, as it is saved: its nodes, the way through them, and what was drawn for the node being played.</summary>
public sealed class Map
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

    /// <summary>The <see cref="MysteryEventSO.uiID"/> of the strange meeting in it. -1 for none yet.</summary>
    public int preMysteryEventID = -1;

    public Node? GetNode(GridPoint point) => nodes.Find(node => node.point == point);

    public Node? GetBossNode() => nodes.Find(node => node.nodeType == NodeType.Boss);

    /// <summary>The node being played lies behind the player, and what was drawn for it is forgotten. <see cref="Run.ClearNode"/> saves that too.</summary>
    public void ClearNode()
    {
        preClearCheck = true;
        preEnemyIndex = preRandomEventIndex = preMysteryEventID = -1;
    }

    public float DistanceBetweenFirstAndLastLayers() =>
        GetBossNode() is { } last && nodes.Find(node => node.point.y == 0) is { } first ? last.position.y - first.position.y : 0;
}
