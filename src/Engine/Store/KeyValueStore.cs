namespace Engine;

/// <summary>Text and whole numbers by key, kept in a folder. Nothing is written before <see cref="Flush"/>, and then all of it or nothing.</summary>
public sealed class KeyValueStore(string folder)
{
    public string Folder { get; } = folder;

    public bool Has(string key) => throw new NotImplementedException();
    public string Text(string key, string otherwise = "") => throw new NotImplementedException();
    public int Number(string key, int otherwise = 0) => throw new NotImplementedException();
    public void Set(string key, string text) => throw new NotImplementedException();
    public void Set(string key, int number) => throw new NotImplementedException();
    public void Delete(string key) => throw new NotImplementedException();

    /// <summary>Writes all changes at once. On failure the earlier values stay on the disk, and the answer is false.</summary>
    public bool Flush() => throw new NotImplementedException();
}
