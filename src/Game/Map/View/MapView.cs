namespace Game;

/// <summary>Draws the map of the act: the country, its places, the ways between them, and the pupil. The way leads to the right.</summary>
public sealed class MapView : Component
{
    /// <summary>Canvas units for one of the map's.</summary>
    private const float Unit = 100;

    /// <summary>Where the place that was entered last stands, and the first one of an act, from the middle of the screen.</summary>
    private const float LastPlace = -260, FirstPlace = -610;

    private static readonly Vector2 beforeTheFirstPlace = new(-0.9f * Unit, 0);

    private readonly List<LineConnection> lineConnections = [];
    private MapPupil pupil = null!;

    public required ScrollNonUI Scroller { get; init; }

    /// <summary>The player wants to enter a place. Only the scene of the map listens.</summary>
    public Action<MapNode>? NodeSelected { get; set; }

    public List<MapNode> MapNodes { get; } = [];
    public IEnumerable<MapNode> OpenNodes => MapNodes.Where(static node => node.nodeState == NodeStates.Attainable);

    /// <summary>How the map stands when the pupil is in its place.</summary>
    public float Home { get; private set; }

    /// <summary>Draws a map anew. Without one the paper stays empty.</summary>
    /// <param name="stage">Whose road it is.</param>
    /// <param name="isForWalking">The player can enter a place. Otherwise none is open.</param>
    public void ShowMap(Map? map, StageSO stage, bool isForWalking)
    {
        ClearMap();
        if (map?.GetBossNode() is not { } lord) return;
        var game = GameDataManager.instance;
        var config = game.Catalogue.MapOf(map, stage);
        foreach (var node in map.nodes)
        {
            var place = Unit * new Vector2(node.position.y, lord.position.x - node.position.x);
            MapNodes.Add(MapNode.Make(node, config.LookOf(node), place, select => (NodeSelected ?? Refuse)(select)));
        }
        foreach (var from in MapNodes)
            foreach (var point in from.Node.outgoing)
                if (GetNode(point) is { } to) lineConnections.Add(LineConnection.Make(from, to));
        var last = map.path is [.., var end] ? GetNode(end) : null;
        pupil = MapPupil.Make(game.Run.Pupil!.Figure, last?.Place ?? beforeTheFirstPlace);

        SetAttainableNodes(map, isForWalking);
        SetLineColors(map);
        Object.Add(stage.Country.Draw(GetNode(lord.point)!.Place.X));
        foreach (var line in lineConnections) Object.Add(line.Object);
        foreach (var node in MapNodes) Object.Add(node.Object);
        Object.Add(pupil.Object);

        Scroller.xConstraints = new(Math.Min(-GetNode(lord.point)!.Place.X, FirstPlace), FirstPlace);
        Home = last.Exists ? LastPlace - last.Place.X : FirstPlace;
        Scroller.ScrollTo(Home, atOnce: true);
    }

    /// <summary>The pupil sets out; nobody can choose anything else now.</summary>
    public void Enter(Map map, MapNode entered)
    {
        foreach (var node in OpenNodes.ToArray()) node.SetState(NodeStates.Locked);
        entered.SetState(NodeStates.Visited, isCleared: false);
        entered.ShowSwirlAnimation();
        pupil.WalkTo(entered.Place);
        SetLineColors(map);
    }

    /// <summary>Nobody can go there now; but here.</summary>
    public void Refuse(MapNode node)
    {
        AudioController.PlayUISound(AudioController.Sounds.uiTap);
        node.Refuse();
        foreach (var open in OpenNodes) open.Beckon();
    }

    /// <summary>The place behind the pupil gets its stamp, and the ways onward are drawn.</summary>
    public void DrawOnwards(Map map)
    {
        if (map is not { preClearCheck: true, path: [.., var last] }) return;
        GetNode(last)?.Stamp();
        foreach (var line in lineConnections)
            if (line.from.Node.point == last) line.Draw();
    }

    public MapNode? GetNode(GridPoint point) => MapNodes.Find(node => node.Node.point == point);

    private void ClearMap()
    {
        foreach (var old in Object.Children.ToArray()) old.Destroy();
        MapNodes.Clear();
        lineConnections.Clear();
    }

    private void SetAttainableNodes(Map map, bool isForWalking)
    {
        foreach (var node in MapNodes)
        {
            var (isOnPath, isOpen) = (map.path.Contains(node.Node.point), map.IsOpen(node.Node));
            var isPlayed = isOnPath && isOpen && !isForWalking;
            node.SetState(isOpen && isForWalking ? NodeStates.Attainable : isOnPath ? NodeStates.Visited : NodeStates.Locked, isCleared: !isPlayed);
        }
    }

    /// <summary>The way walked, and all that lead on from its end.</summary>
    private void SetLineColors(Map map)
    {
        foreach (var line in lineConnections)
        {
            var start = map.path.IndexOf(line.from.Node.point);
            line.SetColor(isWalked: start >= 0 && (start == map.path.Count - 1 || map.path[start + 1] == line.to.Node.point));
        }
    }
}
