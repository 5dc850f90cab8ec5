namespace Playtest;

/// <summary>Shows the map of an act in a list to scroll through, lying or standing, from either end. A click on an open place walks there.</summary>
internal sealed class MapViewUI : Component
{
    private readonly List<MapNode> nodes = [];
    private readonly List<LineConnection> lines = [];

    public required Map Map { get; init; }
    public required MapConfig Config { get; init; }
    public required ScrollView scrollRectHorizontal { get; init; }
    public required ScrollView scrollRectVertical { get; init; }

    /// <summary>Canvas units for one of the map's.</summary>
    public float unitsToPixelsMultiplier { get; init; } = 100;

    /// <summary>From the first places, and from the lord, to the ends of the list.</summary>
    public float padding { get; init; } = 200;

    /// <summary>Draws the map anew, and begins with its first places.</summary>
    public void ShowMap(MapOrientation orientation)
    {
        ClearMap();
        var isLying = orientation is MapOrientation.LeftToRight or MapOrientation.RightToLeft;
        var isForward = orientation is MapOrientation.LeftToRight or MapOrientation.BottomToTop;
        var (view, length, lord) = (isLying ? scrollRectHorizontal : scrollRectVertical, Map.DistanceBetweenFirstAndLastLayers(), Map.GetBossNode()!.position);
        foreach (var node in Map.nodes) nodes.Add(MapNode.Make(node, Config.LookOf(node), PlaceOf(node.position), Enter));
        foreach (var from in nodes)
            foreach (var point in from.Node.outgoing) lines.Add(LineConnection.Make(from, nodes.Find(to => to.Node.point == point)!));
        ShowWay();

        foreach (var line in lines) view.Content.Object.Add(line.Object);
        foreach (var node in nodes) view.Content.Object.Add(node.Object);
        var (size, paper) = (view.Object.Rect!.Size, length * unitsToPixelsMultiplier + 2 * padding);
        view.Content.Size = isLying ? size with { X = paper } : size with { Y = paper };
        view.Object.Active = true;
        view.Position = isLying == isForward ? 0 : 1; // a list begins at the left or at the top

        Vector2 PlaceOf(MapPosition place)
        {
            var (along, across) = (place.y - lord.y + length / 2, place.x - lord.x);
            if (!isForward) along = -along;
            return unitsToPixelsMultiplier * (isLying ? new Vector2(along, -across) : new Vector2(across, along));
        }
    }

    private void ClearMap()
    {
        foreach (var view in new[] { scrollRectHorizontal, scrollRectVertical })
        {
            view.Object.Active = false;
            foreach (var old in view.Content.Object.Children.ToArray()) old.Destroy();
        }
        nodes.Clear();
        lines.Clear();
    }

    /// <summary>Nothing waits there: the place is done at once.</summary>
    private void Enter(MapNode place)
    {
        if (!Map.IsOpen(place.Node))
        {
            place.Refuse();
            return;
        }
        Map.Enter(place.Node);
        Map.Clear();
        ShowWay();
        place.ShowSwirlAnimation();
    }

    private void ShowWay()
    {
        foreach (var node in nodes) node.SetState(Map.IsOpen(node.Node) ? NodeStates.Attainable : Map.path.Contains(node.Node.point) ? NodeStates.Visited : NodeStates.Locked);
        foreach (var line in lines) line.SetColor(isWalked: line.from.nodeState == NodeStates.Visited && line.to.nodeState != NodeStates.Locked);
    }
}

/// <summary>The way from the first places to the lord.</summary>
internal enum MapOrientation { BottomToTop, TopToBottom, RightToLeft, LeftToRight }
