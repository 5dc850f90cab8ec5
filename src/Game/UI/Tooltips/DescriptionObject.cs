namespace Game;

/// <summary>A thing with a tooltip of one row.</summary>
public sealed class DescriptionObject : Component
{
    public DescriptionHandler descHandler => Object.GetInChildren<DescriptionHandler>(includeInactive: true)!;

    public void Setup(Description desc) => descHandler.Explain(() => [desc]);
}
