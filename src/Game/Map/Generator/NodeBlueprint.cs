namespace Game;

/// <summary>How a kind of place looks on the map. Saved maps remember its name.</summary>
public sealed class NodeBlueprint : Definition
{
    /// <summary>Maps that would have no shop get one under this name.</summary>
    public const string Merchant = "Merchant";

    public NodeType nodeType { get; init; }
    public required Picture sprite { get; init; }
}
