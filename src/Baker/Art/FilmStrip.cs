using Engine;
using SkiaSharp;

namespace Baker;

/// <summary>Cuts a film into its pictures. People keep it as a moving WebP, which any browser shows.</summary>
internal static class FilmStrip
{
    private const int Quality = 85;

    public static Piece[] Cut(string file, PrintStore store)
    {
        var source = File.ReadAllBytes(file);
        return store.Get(source, $"film {Quality}", () => new PrintedDrawing([.. Cut(file, source)])).Pieces;
    }

    private static IEnumerable<Piece> Cut(string file, byte[] source)
    {
        using var data = SKData.CreateCopy(source);
        using var film = SKCodec.Create(data);
        if (film is not { FrameCount: > 1 }) throw new ContentFault(file, 1, 1, "This is no film.");
        var size = new SKImageInfo(film.Info.Width, film.Info.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var picture = new SKBitmap(size);
        for (var i = 0; i < film.FrameCount; i++)
        {
            // Each one is painted over the last.
            if (film.GetPixels(size, picture.GetPixels(), new SKCodecOptions(i, i - 1)) != SKCodecResult.Success) throw new ContentFault(file, 1, 1, $"Picture {i} is damaged.");
            using var pixels = picture.PeekPixels();
            using var bytes = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, Quality));
            yield return new Piece($"{i:000}", SKRectI.Create(size.Size), [], bytes!.ToArray());
        }
    }
}
