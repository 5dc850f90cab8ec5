namespace Game;

/// <summary>Reads the atlases that the title needs while the game boots, and holds them for as long as it lives.</summary>
public sealed class AtlasLoader : Component
{
    private readonly Dictionary<string, AssetHandle<Atlas>> atlasHandles = [];

    public required List<string> preloadAtlasKeys { get; init; }

    public async Task StartLoadingProcess()
    {
        Log.Info("[AtlasLoader] Start Atlas Loading Process...");
        await PreloadAllAtlases();
        Log.Info("[AtlasLoader] All Atlas resources loaded!");
    }

    public Task PreloadAllAtlases() => Task.WhenAll(preloadAtlasKeys.Select(InternalLoadAtlas));

    /// <summary>The atlas, read once however often it is asked for. One that failed is tried again.</summary>
    public async Task<Atlas?> InternalLoadAtlas(string tag)
    {
        if (atlasHandles.TryGetValue(tag, out var known))
        {
            Log.Info($"[AtlasLoader] Reusing cached atlas '{tag}' with handle status: {known.Status}");
            if (known.Status != AssetStatus.Failed) return await known;
            Log.Warning($"[AtlasLoader] Cached handle for '{tag}' was failed. Recreating load handle.");
            known.Release();
        }
        Log.Info($"[AtlasLoader] Loading new atlas '{tag}'...");
        return await (atlasHandles[tag] = Assets.Load<Atlas>(tag));
    }

    protected override void OnDestroy()
    {
        foreach (var handle in atlasHandles.Values) handle.Release();
        atlasHandles.Clear();
    }
}
