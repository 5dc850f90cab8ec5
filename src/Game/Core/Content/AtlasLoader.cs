namespace Game;

/// <summary>Reads the atlases that the title needs while the game boots.</summary>
public sealed class AtlasLoader : Component
{
    public List<string> preloadAtlasKeys { get; init; } = ["00_Title_Atlas"];

    public Task StartLoadingProcess() => throw new NotImplementedException();
}
