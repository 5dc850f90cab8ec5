namespace Game;

/// <summary>What the map of an act is drawn from.</summary>
public sealed class MapConfig : Definition, IChecked
{
    /// <summary>So many columns, or there would be fewer ways into the act than <see cref="MapWays"/> may open.</summary>
    private const int LeastWidth = 5;

    public IReadOnlyList<NodeBlueprint> nodeBlueprints { get; init; } = [];

    /// <summary>Nothing is left to chance unless one of these has a look.</summary>
    public IReadOnlyList<NodeType> randomNodes { get; init; } = [NodeType.Merchant, NodeType.Treasure, NodeType.Enemy, NodeType.RestSite];

    /// <summary>How many places lead to the lord.</summary>
    public IntMinMax numOfPreBossNodes { get; init; }

    /// <summary>How many places the act may begin with. Only the grid grows with it.</summary>
    public IntMinMax numOfStartingNodes { get; init; }

    /// <summary>Ways beyond those that every first and every last place needs.</summary>
    public int extraPaths { get; init; }

    /// <summary>From the first step to the lord.</summary>
    public IReadOnlyList<MapLayer> layers { get; init; } = [];

    /// <summary>Columns in every layer.</summary>
    public int GridWidth => Math.Max(numOfPreBossNodes.max, numOfStartingNodes.max);

    IEnumerable<string> IChecked.Faults
    {
        get
        {
            if (GridWidth < LeastWidth || numOfPreBossNodes.min < 1) yield return $"A map needs {LeastWidth} columns, and a way to its lord.";
            if (layers.Count <= GridWidth) yield return $"{layers.Count} layers are too few to cross {GridWidth} columns.";
            foreach (var kind in Enum.GetValues<NodeType>())
                if (kind >= NodeType.Enemy && Looks(kind).Count == 0) yield return $"The map has no look for {kind}.";
        }
    }

    /// <summary>How a saved place looks, also when somebody has edited the save.</summary>
    public Picture LookOf(Node node)
    {
        var look = nodeBlueprints.FirstOrDefault(look => look.CodeName == node.blueprintName);
        if (look is null) Log.Warning($"[MapConfig] {CodeName} has no look named \"{node.blueprintName}\".");
        return (look ?? Looks(node.nodeType).FirstOrDefault() ?? nodeBlueprints[0]).sprite;
    }

    public List<NodeBlueprint> Looks(NodeType kind) => [.. nodeBlueprints.Where(look => look.nodeType == kind)];
}

/// <summary>The places at one distance from the beginning of an act.</summary>
public sealed class MapLayer
{
    /// <summary>What waits in all of them, unless chance decides.</summary>
    public NodeType nodeType { get; init; } = NodeType.Enemy;
    public FloatMinMax distanceFromPreviousLayer { get; init; } = new(5, 5);

    /// <summary>From column to column.</summary>
    public float nodesApartDistance { get; init; } = 1.6f;

    /// <summary>How far places may stand off the grid, as a share of its distances.</summary>
    public float randomizePosition { get; init; } = 0.25f;

    /// <summary>The chance of each place to be something else.</summary>
    public float randomizeNodes { get; init; }
}

/// <summary>Both ends are possible.</summary>
public readonly record struct IntMinMax(int min, int max)
{
    public int GetValue() => Rng.Range(min, max + 1);
}

/// <summary>Both ends are possible.</summary>
public readonly record struct FloatMinMax(float min, float max)
{
    public float GetValue() => Rng.Range(min, max);
}
