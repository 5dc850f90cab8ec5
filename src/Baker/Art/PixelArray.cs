using System.Runtime.InteropServices;
using SkiaSharp;

namespace Baker;

/// <summary>Painting into arrays of pixels: red first, with the colours multiplied by their cover.</summary>
internal static class PixelArray
{
    /// <summary>Clears the beginning of the array and paints there.</summary>
    public static void Paint(uint[] pixels, int width, int height, Action<SKCanvas> draw)
    {
        using var pin = new Pin(pixels);
        using var surface = SKSurface.Create(Info(width, height), pin.Address, width * 4);
        surface.Canvas.Clear(SKColors.Transparent);
        draw(surface.Canvas);
    }

    public static byte[] Compress(uint[] pixels, int start, int stride, int width, int height, int quality)
    {
        using var pin = new Pin(pixels);
        using var pixmap = new SKPixmap(Info(width, height), pin.Address + start * 4, stride * 4);
        using var data = pixmap.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality));
        return data!.ToArray();
    }

    private static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>Keeps an array where it is while foreign code works on it.</summary>
    private readonly struct Pin(uint[] pixels) : IDisposable
    {
        private readonly GCHandle handle = GCHandle.Alloc(pixels, GCHandleType.Pinned);

        public nint Address => handle.AddrOfPinnedObject();

        public void Dispose() => handle.Free();
    }
}
