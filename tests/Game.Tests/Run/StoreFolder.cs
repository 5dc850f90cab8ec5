namespace Game.Tests;

/// <summary>A folder of saves that outlives a game.</summary>
internal sealed class StoreFolder : TemporaryFolder
{
    public void Write(params (string Key, string Text)[] records)
    {
        using var store = new KeyValueStore(Path);
        foreach (var (key, text) in records) store.Set(key, text);
        store.Flush();
    }
}
