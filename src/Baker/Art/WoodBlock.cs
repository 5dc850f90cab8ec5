using System.Collections.Concurrent;
using SkiaSharp;

namespace Baker;

/// <summary>
/// The wood that drawings are carved into: how far its knife slips, and what its grain leaves on the paper, for every place. The same for
/// all drawings of one style and sharpness, so it is worked out once, tile by tile, as far as somebody needs it.
/// </summary>
/// <param name="pixels">Pixels for one unit of the drawing.</param>
/// <param name="period">The size in pixels after which the wood begins again without a seam, for drawings that repeat.</param>
internal sealed class WoodBlock(PressStyle style, float pixels, SKSizeI? period)
{
    /// <summary>Samples along each side of a pixel.</summary>
    public const int Samples = 3;

    private readonly PressStyle style = style;
    private readonly float pixels = pixels;
    private readonly SKSizeI size = period ?? new SKSizeI(256, 256);
    private readonly ConcurrentDictionary<(int, int), Lazy<Tile>> tiles = new();

    /// <summary>The tile of a pixel, and where in it the pixel lies.</summary>
    public (Tile Tile, int X, int Y) At(int x, int y)
    {
        var (column, row) = ((int)Math.Floor((double)x / size.Width), (int)Math.Floor((double)y / size.Height));
        var key = period is null ? (column, row) : (0, 0);
        return (tiles.GetOrAdd(key, k => new Lazy<Tile>(() => new Tile(this, k.Item1, k.Item2))).Value, x - column * size.Width, y - row * size.Height);
    }

    private SKShader Noise(float x, float y, int seed)
    {
        var scale = pixels * Samples;
        return period is { } whole
            ? SKShader.CreatePerlinNoiseFractalNoise(x / scale, y / scale, 3, seed, new SKPointI(whole.Width * Samples, whole.Height * Samples))
            : SKShader.CreatePerlinNoiseFractalNoise(x / scale, y / scale, 3, seed);
    }

    /// <summary>A rectangle of the wood.</summary>
    public sealed class Tile
    {
        private readonly int column, row;
        private readonly SKSizeI size;

        internal Tile(WoodBlock wood, int column, int row)
        {
            (this.column, this.row, size) = (column, row, wood.size);
            Slips = Carve(wood);
            Grain = Print(wood);
        }

        public int Width => size.Width;

        /// <summary>For every sample how far the knife slips, across and down, in samples.</summary>
        public (sbyte X, sbyte Y)[] Slips { get; }

        /// <summary>For every pixel what lies over the ink, with the colour multiplied by its cover.</summary>
        public uint[] Grain { get; }

        private (sbyte, sbyte)[] Carve(WoodBlock wood)
        {
            var reach = wood.style.Carve * wood.pixels * Samples;
            using var noise = wood.Noise(wood.style.Frequency, wood.style.Frequency, 7);
            using var opaque = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1]);
            using var paint = new SKPaint { Shader = noise, ColorFilter = opaque };
            var slips = new (sbyte, sbyte)[size.Width * size.Height * Samples * Samples];
            var colours = Paint([paint]);
            for (var i = 0; i < slips.Length; i++) slips[i] = (Slip(colours[i]), Slip(colours[i] >> 8));
            return slips;

            sbyte Slip(uint part) => (sbyte)Math.Clamp(MathF.Round(reach * ((part & 255) / 255f - 0.5f)), -127, 127);
        }

        private uint[] Print(WoodBlock wood)
        {
            var strength = wood.style.Grain;
            using var holes = Speckle(0.30f, 0.30f, 11, 0xfff3d6, 9, -5.9f, 0.22f); // where the ink missed the paper
            using var lines = Speckle(0.010f, 0.16f, 23, 0xfff3d6, 4, -2.2f, 0.13f); // the grain of the wood
            using var clouds = Speckle(0.012f, 0.014f, 31, 0x7a4c34, 3, -1.45f, 0.09f); // uneven pressure
            return Shrink(Paint([holes, lines, clouds]));

            SKPaint Speckle(float x, float y, int seed, uint colour, float gain, float offset, float cover)
            {
                cover *= strength;
                float[] matrix =
                [
                    0, 0, 0, 0, (colour >> 16 & 255) / 255f,
                    0, 0, 0, 0, (colour >> 8 & 255) / 255f,
                    0, 0, 0, 0, (colour & 255) / 255f,
                    gain * cover, 0, 0, 0, offset * cover,
                ];
                return new SKPaint { Shader = wood.Noise(x, y, seed), ColorFilter = SKColorFilter.CreateColorMatrix(matrix) };
            }
        }

        /// <summary>Lays paints over each other and returns every sample.</summary>
        private uint[] Paint(SKPaint[] paints)
        {
            var (width, height) = (size.Width * Samples, size.Height * Samples);
            var samples = new uint[width * height];
            PixelArray.Paint(samples, width, height, canvas =>
            {
                canvas.Translate(-column * width, -row * height);
                foreach (var paint in paints) canvas.DrawRect(column * width, row * height, width, height, paint);
            });
            return samples;
        }

        private uint[] Shrink(uint[] samples)
        {
            var pixels = new uint[size.Width * size.Height];
            for (var y = 0; y < size.Height; y++)
            for (var x = 0; x < size.Width; x++)
            {
                var sum = new SampleSum();
                for (var i = 0; i < Samples; i++)
                for (var j = 0; j < Samples; j++) sum.Add(samples[(y * Samples + i) * size.Width * Samples + x * Samples + j]);
                pixels[y * size.Width + x] = sum.Average;
            }
            return pixels;
        }
    }
}

/// <summary>The samples of one pixel, added up.</summary>
internal struct SampleSum
{
    private const uint Count = WoodBlock.Samples * WoodBlock.Samples;
    private uint redBlue, greenCover;

    public void Add(uint sample)
    {
        redBlue += sample & 0xff00ff;
        greenCover += sample >> 8 & 0xff00ff;
    }

    public readonly uint Average =>
        ((redBlue & 0xffff) + Count / 2) / Count | ((greenCover & 0xffff) + Count / 2) / Count << 8
        | ((redBlue >> 16) + Count / 2) / Count << 16 | ((greenCover >> 16) + Count / 2) / Count << 24;
}
