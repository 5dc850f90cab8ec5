using Engine;
using Game;
using Playtest;

namespace Game.Tests;

/// <summary>A folder of saves that outlives a game.</summary>
internal sealed class StoreFolder : IDisposable
{
    public string Path { get; } = System.IO.Path.Combine(System.IO.Path.GetTempPath(), "paper-ward-" + Guid.NewGuid().ToString("N"));

    public void Write(params (string Key, string Text)[] records)
    {
        using var store = new KeyValueStore(Path);
        foreach (var (key, text) in records) store.Set(key, text);
        store.Flush();
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}

internal static class Starting
{
    public static bool ReachesTitle(this PlayedGame game) => game.RunUntil(() => game.Session.Scenes.Active.Name == GameDataManager.TitleScene, 5);

    /// <summary>Ends the program as a power cut would: nobody is told, nothing more is written.</summary>
    public static void Kill(this PlayedGame game) => game.Session.Store.Dispose();
}
