namespace Game;

/// <summary>A thing with a tooltip of one row.</summary>
public sealed class DescriptionObject : Component
{
    public required DescriptionHandler descHandler { get; init; }

    public void Setup(Description desc) => descHandler.Explain(() => [desc]);
}
