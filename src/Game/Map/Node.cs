namespace Game;

/// <summary>A place on the map that the player can enter.</summary>
public sealed class Node
{
    public GridPoint point;
    public List<GridPoint> incoming = [];
    public List<GridPoint> outgoing = [];
    public NodeType nodeType;

    /// <summary>The name of the look; saved, so it never changes.</summary>
    public string blueprintName = "";
    public MapPosition position;

    public bool HasNoConnections() => incoming.Count == 0 && outgoing.Count == 0;

    public void AddIncoming(GridPoint point) => AddOnce(incoming, point);
    public void AddOutgoing(GridPoint point) => AddOnce(outgoing, point);
    public void RemoveIncoming(GridPoint point) => incoming.RemoveAll(other => other == point);
    public void RemoveOutgoing(GridPoint point) => outgoing.RemoveAll(other => other == point);

    private static void AddOnce(List<GridPoint> points, GridPoint point)
    {
        if (!points.Contains(point)) points.Add(point);
    }
}

/// <summary>A node's column and layer.</summary>
public readonly record struct GridPoint(int x, int y);

/// <summary>A place on the map's own plane, in units.</summary>
public readonly record struct MapPosition(float x, float y);

public enum NodeType { WeaklyEnemy, NormalEnemy, Enemy, EliteEnemy, Boss, RestSite, Treasure, Merchant, Event, Upgrade }

public enum NodeStates { Locked, Visited, Attainable }
