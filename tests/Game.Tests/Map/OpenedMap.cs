/*
 * Opens the map scene in a played game and gives tests short ways to its parts; without a setup,
 * the run has made one step. Dispose also checks that no faults were recorded, so a test should
 * hold it with using.
 */
namespace Game.Tests;

/// <summary>The scene of the map, somewhere in a run.</summary>
internal sealed class OpenedMap : IDisposable
{
    public OpenedMap(MapSetup? setup = null, string? storeFolder = null)
    {
        Game = new PlayedGame((setup ?? new MapSetup { Steps = 1 }).Open, storeFolder: storeFolder);
        Game.Run(1);
    }

    public PlayedGame Game { get; }
    public PublicMapView Paper => GameDataManager.instance.publicMapView;
    public MapView View => Paper.View;
    public Map Map => GameDataManager.instance.Saves.Map!;
    public string Scene => Scenes.Active.Name;

    public void Click(MapNode node) => Game.Click(node.Object.Position);
    public bool UntilScene(string name) => Game.RunUntil(() => Scene == name, limit: 5);

    public void Dispose()
    {
        Assert.Empty(Game.Faults);
        Game.Dispose();
    }
}
