namespace Engine;

/// <summary>What the build knows about all pictures. It is read when the game starts; pixels come later, page by page.</summary>
internal sealed record ArtIndex(AtlasEntry[] Atlases, PictureEntry[] Pictures, FigureEntry[] Figures)
{
    public const string FileName = "art/index";

    /// <summary>Raise it with every change of what is written here: the build then makes all atlases anew.</summary>
    private const int Format = 1;

    public static readonly ArtIndex Empty = new([], [], []);

    public static string AtlasFile(string atlas) => $"art/{atlas}.atlas";

    public void Write(Stream stream)
    {
        using var to = new BinaryWriter(stream);
        to.Write(Format);
        to.Write(Atlases.Length);
        foreach (var atlas in Atlases)
        {
            to.Write(atlas.Name);
            to.Write(atlas.HasSmallCopies);
            to.Write(atlas.Pages.Length);
            foreach (var (width, height) in atlas.Pages)
            {
                to.Write(width);
                to.Write(height);
            }
        }
        to.Write(Pictures.Length);
        foreach (var picture in Pictures) picture.Write(to);
        to.Write(Figures.Length);
        foreach (var figure in Figures) figure.Write(to);
    }

    public static ArtIndex Read(Stream stream)
    {
        using var from = new BinaryReader(stream);
        if (from.ReadInt32() != Format) throw new InvalidDataException("The pictures were made by another version of the game.");
        return new ArtIndex(from.ReadAll(ReadAtlas), from.ReadAll(PictureEntry.Read), from.ReadAll(FigureEntry.Read));
    }

    private static AtlasEntry ReadAtlas(BinaryReader from) =>
        new(from.ReadString(), from.ReadBoolean(), from.ReadAll(static f => (f.ReadInt32(), f.ReadInt32())));
}

/// <summary>A folder of drawings as a file of compressed pictures, and the textures that they are laid on.</summary>
internal sealed record AtlasEntry(string Name, bool HasSmallCopies, (int Width, int Height)[] Pages);
