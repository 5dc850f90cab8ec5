namespace Engine;

/// <summary>A folder of pictures that are read together.</summary>
public sealed class Atlas
{
    private readonly AssetLibrary library;

    internal Atlas(string name, AssetLibrary library) => (Name, this.library) = (name, library);

    public string Name { get; }

    /// <summary>All of them, by name. Those of a film follow each other as they were taken.</summary>
    public IReadOnlyList<Picture> Pictures => field ??= library.PicturesOf(this);
}
