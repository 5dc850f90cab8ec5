namespace Engine;

/// <summary>The pictures, sounds and data that the build made from <c>content/</c>. Reads an atlas when something in it is first needed.</summary>
public sealed class AssetLibrary
{
    internal AssetLibrary(Session session, string contentFolder) => ContentFolder = contentFolder;

    public string ContentFolder { get; }

    /// <summary>The picture of this name. An unknown one is logged once and answered by an empty picture.</summary>
    public Picture Picture(string name) => throw new NotImplementedException();

    public bool HasPicture(string name) => throw new NotImplementedException();

    /// <summary>Begins to load a <see cref="Engine.Picture"/> or an <see cref="Atlas"/> with its pixels.</summary>
    public AssetHandle<T> Load<T>(string address) where T : class => throw new NotImplementedException();

    /// <summary>Begins to read atlases, or single pictures of them, in the background.</summary>
    public void Preload(IEnumerable<string> names) { }

    /// <summary>0 to 1: how much of what was asked for has arrived.</summary>
    public float PreloadProgress => 1;

    /// <summary>Hands over on the main thread what has arrived in the background.</summary>
    internal void Finish() { }
}
