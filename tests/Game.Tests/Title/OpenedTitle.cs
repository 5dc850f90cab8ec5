/*
 * Starts a game through a TitleSetup and runs it for 1.5 seconds, so that a test begins with the
 * title in view. Tests then click by name or by object, and Dispose fails a test whose game has
 * gathered faults.
 */
namespace Game.Tests;

/// <summary>The title, with whatever lies in the slots.</summary>
internal sealed class OpenedTitle : IDisposable
{
    public OpenedTitle(TitleSetup? setup = null, string? storeFolder = null)
    {
        Game = new PlayedGame((setup ?? new()).Open, storeFolder: storeFolder);
        Game.Run(1.5f);
    }

    public PlayedGame Game { get; }
    /// <summary>
    /// Looked up at each call, so it still answers after the title scene has been loaded again.
    /// </summary>
    public TitleManager Title => Scenes.FindFirst<TitleManager>()!;
    public Saves Saves => GameDataManager.instance.Saves;

    public void Click(string name, float wait = 1) => Click(Title.Top.Object.FindChild(name)!, wait);

    /// <summary>Clicks something, and waits until what follows has come in.</summary>
    public void Click(SceneObject target, float wait = 1)
    {
        Game.Click(target.Rect!.WorldBounds.Center);
        Game.Run(wait);
    }

    public bool UntilScene(string name) => Game.RunUntil(() => Scenes.Active.Name == name, limit: 5);

    public void Dispose()
    {
        Assert.Empty(Game.Faults);
        Game.Dispose();
    }
}
