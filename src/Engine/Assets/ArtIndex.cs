using System.Numerics;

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

/// <summary>A picture: its measures in pixels at 1080 lines, its place on a page in the page's own, and its bytes in the atlas file.</summary>
internal sealed record PictureEntry(string Name, Vector2 Size, Vector2 Pivot, Bounds Area)
{
    public int Atlas { get; init; }
    public int Page { get; init; }
    public int X { get; init; }
    public int Y { get; init; }
    public int Width { get; init; }
    public int Height { get; init; }
    public long Offset { get; init; }
    public int Length { get; init; }

    /// <summary>The ends that stay as they are when the picture covers a larger area: left and lower (Min), right and upper (Max).</summary>
    public Bounds Ends { get; init; }

    public bool RepeatsX { get; init; }
    public bool RepeatsY { get; init; }

    /// <summary>Where another picture is laid on this one: the middle, measured from the pivot, and the width.</summary>
    public Vector3 Spot { get; init; }

    public void Write(BinaryWriter to)
    {
        to.Write(Name);
        to.Write(Size);
        to.Write(Pivot);
        to.Write(Area);
        to.Write(Atlas);
        to.Write(Page);
        to.Write(X);
        to.Write(Y);
        to.Write(Width);
        to.Write(Height);
        to.Write(Offset);
        to.Write(Length);
        to.Write(Ends);
        to.Write(RepeatsX);
        to.Write(RepeatsY);
        to.Write(Spot.X);
        to.Write(Spot.Y);
        to.Write(Spot.Z);
    }

    public static PictureEntry Read(BinaryReader from) => new(from.ReadString(), from.ReadVector(), from.ReadVector(), from.ReadBounds())
    {
        Atlas = from.ReadInt32(),
        Page = from.ReadInt32(),
        X = from.ReadInt32(),
        Y = from.ReadInt32(),
        Width = from.ReadInt32(),
        Height = from.ReadInt32(),
        Offset = from.ReadInt64(),
        Length = from.ReadInt32(),
        Ends = from.ReadBounds(),
        RepeatsX = from.ReadBoolean(),
        RepeatsY = from.ReadBoolean(),
        Spot = new Vector3(from.ReadVector(), from.ReadSingle()),
    };
}

/// <summary>A drawing that moves in parts. All places are in pixels at 1080 lines, upwards from the point the figure stands on.</summary>
/// <param name="Scale">Pixels at 1080 lines for one unit of the drawing, in which its clips are written.</param>
/// <param name="Idle">The box around the pose <c>idle</c>.</param>
internal sealed record FigureEntry(string Name, float Scale, Bounds Idle, PartEntry[] Parts)
{
    /// <summary>The parts in such an order that each comes after the one it moves with.</summary>
    private readonly int[] fromRoot = [.. Enumerable.Range(0, Parts.Length).OrderBy(i => Depth(Parts, i))];

    /// <summary>Where each part stands in these poses (that of the whole figure first), from the part as drawn.</summary>
    public void Place(ReadOnlySpan<Pose> poses, Span<Matrix3x2> places)
    {
        var all = poses[0].About(Vector2.Zero);
        foreach (var i in fromRoot)
            places[i] = poses[i + 1].About(Parts[i].Pivot) * (Parts[i].On < 0 ? all : places[Parts[i].On]);
    }

    public void Write(BinaryWriter to)
    {
        to.Write(Name);
        to.Write(Scale);
        to.Write(Idle);
        to.Write(Parts.Length);
        foreach (var part in Parts)
        {
            to.Write(part.Name);
            to.Write(part.On);
            to.Write(part.Pivot);
            to.Write(part.AimShare);
        }
    }

    public static FigureEntry Read(BinaryReader from) => new(from.ReadString(), from.ReadSingle(), from.ReadBounds(),
        from.ReadAll(static f => new PartEntry(f.ReadString(), f.ReadInt32(), f.ReadVector(), f.ReadSingle())));

    private static int Depth(PartEntry[] parts, int part) => parts[part].On is >= 0 and var on ? Depth(parts, on) + 1 : 0;
}

/// <summary>A part of a figure; its picture has the name <c>figure/part</c>.</summary>
/// <param name="On">The number of the part it moves with, or -1.</param>
/// <param name="Pivot">The joint it turns about.</param>
/// <param name="AimShare">How much of the aiming it follows, 0 to 1.</param>
internal sealed record PartEntry(string Name, int On, Vector2 Pivot, float AimShare);

internal static class BinaryExtensions
{
    public static void Write(this BinaryWriter to, Vector2 vector)
    {
        to.Write(vector.X);
        to.Write(vector.Y);
    }

    public static void Write(this BinaryWriter to, Bounds bounds)
    {
        to.Write(bounds.Min);
        to.Write(bounds.Max);
    }

    public static Vector2 ReadVector(this BinaryReader from) => new(from.ReadSingle(), from.ReadSingle());

    public static Bounds ReadBounds(this BinaryReader from) => new(from.ReadVector(), from.ReadVector());

    public static T[] ReadAll<T>(this BinaryReader from, Func<BinaryReader, T> read)
    {
        var all = new T[from.ReadInt32()];
        for (var i = 0; i < all.Length; i++) all[i] = read(from);
        return all;
    }
}
