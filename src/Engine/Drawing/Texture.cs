namespace Engine;

/// <summary>A sheet of pixels that quads are cut from: a page of an atlas, written labels, or something painted while the game runs.</summary>
public sealed class Texture(int width, int height)
{
    private uint[]? pixels;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Will be drawn much smaller than it is, so the window keeps <see cref="SmallCopies"/>. It makes those that the pixels lack.</summary>
    public bool HasSmallCopies { get; init; }

    /// <summary>The copies lie behind the pixels, so that nobody has to make them while a picture is waited for.</summary>
    public bool BringsSmallCopies => pixels?.Length > Width * Height;

    /// <summary>Never changes: the pixels are let go once the window has them.</summary>
    public bool IsFixed { get; init; }

    /// <summary>
    /// The pixels row after row, as <see cref="Color.Packed"/> with the colour multiplied by the cover. The first row lies at height 0 of
    /// what is cut from the texture. Say <see cref="Changed"/> after writing.
    /// </summary>
    public uint[] Pixels
    {
        get => pixels ??= new uint[Width * Height];
        init => pixels = value;
    }

    /// <summary>The rows that the window does not have yet, from the first up to, but without, the last.</summary>
    public (int From, int To) ChangedRows { get; private set; } = (0, height);

    /// <summary>Says that some rows have been written. They reach the window before the texture is next drawn, all at once.</summary>
    public void Changed(int firstRow, int rows)
    {
        var (from, to) = ChangedRows;
        ChangedRows = from == to ? (firstRow, firstRow + rows) : (Math.Min(from, firstRow), Math.Max(to, firstRow + rows));
    }

    /// <summary>The window has all pixels.</summary>
    public void Uploaded()
    {
        ChangedRows = default;
        if (IsFixed) pixels = null;
    }
}
