namespace Engine;

/// <summary>A folder of pictures that are read together.</summary>
public sealed class Atlas
{
    internal Atlas(string name) => Name = name;

    public string Name { get; }
}
