/*
 * Decodes a moving picture into full frames, one after another because each may build on the last,
 * and then compresses them side by side into pieces. The print store stands in front, so this work
 * is done only when it has no result for the same bytes and quality.
 */
using Engine;
using SkiaSharp;

namespace Baker;

/// <summary>Cuts a film into its pictures. People keep it as a moving WebP, which any browser shows.</summary>
internal static class FilmStrip
{
    /// <summary>
    /// Also part of the key in the store, so a change here makes films be cut anew.
    /// </summary>
    private const int Quality = 85;

    public static Piece[] Cut(string file, PrintStore store)
    {
        var source = File.ReadAllBytes(file);
        return store.Get(source, $"film {Quality}", () => new PrintedDrawing(Cut(file, source))).Pieces;
    }

    private static Piece[] Cut(string file, byte[] source)
    {
        using var data = SKData.CreateCopy(source);
        using var film = SKCodec.Create(data);
        // Catches both bytes that no codec can read, where film is null, and still pictures.
        if (film is not { FrameCount: > 1 }) throw new ContentFault(file, 1, 1, "This is no film.");
        var size = new SKImageInfo(film.Info.Width, film.Info.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        var pictures = new SKBitmap[film.FrameCount];
        for (var i = 0; i < pictures.Length; i++)
        {
            pictures[i] = i == 0 ? new SKBitmap(size) : pictures[i - 1].Copy(); // each is painted over the last
            // The second number tells the codec which frame the pixels already hold; for the first
            // it is -1, meaning none.
            var result = film.GetPixels(size, pictures[i].GetPixels(), new SKCodecOptions(i, i - 1));
            if (result != SKCodecResult.Success) throw new ContentFault(file, 1, 1, $"Picture {i} is damaged: {result}.");
        }
        // AsOrdered keeps the pieces in film order although they finish in any order.
        return [.. pictures.AsParallel().AsOrdered().Select(Compress)];
    }

    private static Piece Compress(SKBitmap picture, int number)
    {
        using (picture)
        {
            using var pixels = picture.PeekPixels();
            using var bytes = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, Quality));
            return new Piece($"{number:000}", SKRectI.Create(picture.Info.Size), [], bytes!.ToArray());
        }
    }
}
