/*
 * Draws one SVG at several sizes and packs the results as a plain PNG, a Windows icon and a macOS
 * icon. Write loads the drawing once and hands it to a writer for each file. Both icon formats
 * hold whole PNG files from Draw and differ only in their heads, which need the lengths, so all
 * pictures are drawn before the first byte is written.
 */
using System.Buffers.Binary;
using SkiaSharp;
using Svg.Skia;

namespace Baker;

/// <summary>The picture that stands for the game among other programs: one drawing, in the files that the systems want.</summary>
internal static class AppIcon
{
    /// <summary>The name of each size in a file for macOS.</summary>
    private static readonly (string Name, int Size)[] macSizes = [("icp4", 16), ("icp5", 32), ("ic07", 128), ("ic08", 256), ("ic09", 512)];

    /// <summary>
    /// No size may be above 256, the largest that the single byte in an entry can express.
    /// </summary>
    private static readonly int[] windowsSizes = [16, 24, 32, 48, 64, 256];

    /// <returns>The names of the files.</returns>
    public static string[] Write(string drawing, string folder)
    {
        using var svg = SKSvg.CreateFromFile(drawing);
        Files.ReplaceIfChanged(Path.Combine(folder, "icon.png"), stream => stream.Write(Draw(svg, 256)));
        Files.ReplaceIfChanged(Path.Combine(folder, "icon.ico"), stream => WriteWindows(stream, svg));
        Files.ReplaceIfChanged(Path.Combine(folder, "icon.icns"), stream => WriteMac(stream, svg));
        return ["icon.png", "icon.ico", "icon.icns"];
    }

    private static void WriteWindows(Stream stream, SKSvg svg)
    {
        var pictures = windowsSizes.Select(size => Draw(svg, size)).ToArray();
        using var file = new BinaryWriter(stream);
        // Three little-endian 16-bit numbers: a reserved 0, 1 for an icon, and the number of
        // pictures.
        file.Write([0, 0, 1, 0, (byte)pictures.Length, 0]);
        // The first picture follows the head of 6 bytes and the 16 bytes of each entry: with six
        // pictures, at 102.
        var start = 6 + 16 * pictures.Length;
        foreach (var (size, picture) in windowsSizes.Zip(pictures))
        {
            // Width, height, no palette, a reserved 0, one plane, 32 bits for a pixel.
            file.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]); // 256 is written as 0
            file.Write(picture.Length);
            file.Write(start);
            start += picture.Length;
        }
        // In the order of the entries, or their offsets would point to the wrong pictures.
        foreach (var picture in pictures) file.Write(picture);
    }

    private static void WriteMac(Stream stream, SKSvg svg)
    {
        var pictures = macSizes.Select(entry => Draw(svg, entry.Size)).ToArray();
        // The sum has the 8 bytes of each inner head; WriteHead adds those of the outer one.
        WriteHead("icns", pictures.Sum(static picture => picture.Length + 8));
        foreach (var (entry, picture) in macSizes.Zip(pictures))
        {
            WriteHead(entry.Name, picture.Length);
            stream.Write(picture);
        }

        // Four ASCII letters, then the length in big-endian order, which includes these 8 bytes.
        void WriteHead(string name, int length)
        {
            Span<byte> head = stackalloc byte[8];
            System.Text.Encoding.ASCII.GetBytes(name, head);
            BinaryPrimitives.WriteInt32BigEndian(head[4..], length + 8);
            stream.Write(head);
        }
    }

    /// <returns>A PNG file.</returns>
    private static byte[] Draw(SKSvg svg, int size)
    {
        using var bitmap = new SKBitmap(size, size);
        using var canvas = new SKCanvas(bitmap);
        // The width alone sets the scale, so the drawing has to be square to fill the picture.
        canvas.Scale(size / svg.Picture!.CullRect.Width);
        canvas.DrawPicture(svg.Picture);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
