using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;
using SkiaSharp;

namespace Engine;

/// <summary>One texture full of pictures. Read in the background when the first of them is to be drawn.</summary>
internal sealed class AtlasPage(string file, int width, int height, bool hasSmallCopies)
{
    private readonly List<string> faults = [];
    private volatile Texture? read;

    public List<PictureEntry> Pictures { get; } = [];

    /// <summary>The pixels, once they have arrived.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>When somebody last asked for the pixels.</summary>
    public int LastUse { get; set; }

    /// <summary>On its way.</summary>
    public bool IsReading { get; set; }

    /// <summary>On its way, and to be seen now.</summary>
    public bool IsAwaited { get; set; }

    public bool HasArrived => Texture is not null;

    /// <summary>What the page takes on the graphics card.</summary>
    public long Bytes => 4L * Length;

    private int Length => hasSmallCopies ? SmallCopies.Room(width, height) : width * height;

    /// <summary>Where a picture lies, from its lower left corner to its upper right one.</summary>
    public Bounds CutOf(PictureEntry picture) => new(
        new Vector2(picture.X, picture.Y + picture.Height) / new Vector2(width, height),
        new Vector2(picture.X + picture.Width, picture.Y) / new Vector2(width, height));

    /// <summary>Unpacks all pictures, on any thread.</summary>
    public void Read()
    {
        var pixels = new uint[Length];
        try
        {
            using var bytes = File.OpenHandle(file);
            Parallel.ForEach(Pictures, picture =>
            {
                try
                {
                    var start = picture.Y * width + picture.X;
                    Decode(bytes, picture, pixels, start, width);
                    if (!hasSmallCopies) picture.Cells = PaintedCells.Find(pixels, start, width, picture.Width, picture.Height);
                }
                catch (Exception fault)
                {
                    lock (faults) faults.Add(Damage(picture, fault));
                }
            });
        }
        catch (Exception fault)
        {
            faults.Add($"[Assets] The atlas {file} cannot be read: {fault.Message}");
        }
        if (hasSmallCopies) SmallCopies.Make(pixels, width, height);
        read = new Texture(width, height) { Pixels = pixels, IsFixed = true, HasSmallCopies = hasSmallCopies };
    }

    /// <summary>Takes over what has been read. False when it is not finished yet.</summary>
    public bool TryFinish(LogBook log)
    {
        if (read is null) return false;
        foreach (var fault in faults) log.Error(fault);
        faults.Clear();
        (Texture, read) = (read, null);
        IsReading = IsAwaited = false;
        return true;
    }

    public void LetGo() => Texture = null;

    /// <summary>Reads a single picture with the air around it, for those who look at its pixels.</summary>
    public Texture ReadAlone(PictureEntry picture, LogBook log)
    {
        var scale = picture.Width / picture.Area.Size.X;
        var whole = picture.Size * scale;
        var corner = (picture.Area.Min + picture.Pivot * picture.Size) * scale;
        var texture = new Texture((int)MathF.Round(whole.X), (int)MathF.Round(whole.Y));
        var painted = new uint[picture.Width * picture.Height];
        try
        {
            using var bytes = File.OpenHandle(file);
            Decode(bytes, picture, painted, 0, picture.Width);
        }
        catch (Exception fault)
        {
            log.Error(Damage(picture, fault));
        }

        // Pictures are stored from the top, and textures of the game begin at the bottom.
        var (left, bottom) = ((int)MathF.Round(corner.X), (int)MathF.Round(corner.Y));
        for (var row = 0; row < picture.Height; row++)
            Array.Copy(painted, (picture.Height - 1 - row) * picture.Width, texture.Pixels, (bottom + row) * texture.Width + left, picture.Width);
        return texture;
    }

    private static string Damage(PictureEntry picture, Exception fault) => $"[Assets] The picture \"{picture.Name}\" is damaged: {fault.Message}";

    /// <summary>Unpacks a picture right into its place among the pixels.</summary>
    private static void Decode(SafeFileHandle file, PictureEntry picture, uint[] pixels, int start, int rowLength)
    {
        var bytes = new byte[picture.Length];
        if (RandomAccess.Read(file, bytes, picture.Offset) < bytes.Length) throw new InvalidDataException("the file ends too early.");
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("it is not a picture.");
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (codec.Info.Size != info.Size) throw new InvalidDataException("it has another size than the list says.");
        var pin = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            var result = codec.GetPixels(info, pin.AddrOfPinnedObject() + 4 * start, 4 * rowLength, SKCodecOptions.Default);
            if (result != SKCodecResult.Success) throw new InvalidDataException($"{result}.");
        }
        finally
        {
            pin.Free();
        }
    }
}
