using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The copies of the game's textures on the graphics card. A copy goes when its texture does.</summary>
internal sealed unsafe class TextureStore
{
    private const int WrapRepeat = 0x2901, WrapClamp = 0x812F;
    private const int FilterNearest = 0x2600, FilterLinear = 0x2601, FilterLinearWithCopies = 0x2703;

    private readonly ConditionalWeakTable<Texture, Copy> copies = [];
    private readonly Queue<uint> abandoned = [];

    /// <summary>Sends what has been painted since the last time.</summary>
    public void Prepare(Texture texture)
    {
        var (from, to) = texture.ChangedRows;
        if (from >= to) return;
        if (!copies.TryGetValue(texture, out var copy)) copies.Add(texture, copy = Create(texture));
        else fixed (uint* pixels = &texture.Pixels[from * texture.Width])
            Rlgl.UpdateTexture(copy.Id, 0, from, texture.Width, to - from, PixelFormat.UncompressedR8G8B8A8, pixels);
        if (texture.HasSmallCopies && !texture.BringsSmallCopies) MakeSmallCopies(texture, copy.Id);
        texture.Uploaded();
        FreeAbandoned();
    }

    public void Use(Texture texture)
    {
        if (copies.TryGetValue(texture, out var copy)) Rlgl.EnableTexture(copy.Id);
    }

    private Copy Create(Texture texture)
    {
        fixed (uint* pixels = texture.Pixels)
        {
            var pictures = texture.BringsSmallCopies ? SmallCopies.Count(texture.Width, texture.Height) : 1;
            var id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, pictures);
            Set(id, 0x2802, texture.Repeats ? WrapRepeat : WrapClamp);
            Set(id, 0x2803, texture.Repeats ? WrapRepeat : WrapClamp);
            Set(id, 0x2800, texture.IsSmooth ? FilterLinear : FilterNearest);
            Set(id, 0x2801, pictures > 1 ? FilterLinearWithCopies : texture.IsSmooth ? FilterLinear : FilterNearest);
            return new Copy(id, 4L * texture.Width * texture.Height, abandoned);
        }
    }

    private static void MakeSmallCopies(Texture texture, uint id)
    {
        int copies;
        Rlgl.GenTextureMipmaps(id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &copies);
        Set(id, 0x2801, FilterLinearWithCopies);
    }

    private static void Set(uint id, int parameter, int value) => Rlgl.TextureParameters(id, parameter, value);

    private void FreeAbandoned()
    {
        lock (abandoned)
            while (abandoned.TryDequeue(out var id)) Rlgl.UnloadTexture(id);
    }

    /// <summary>The memory on the card also counts for the collector, or it would see no reason to let go of a texture.</summary>
    private sealed class Copy
    {
        private readonly long bytes;
        private readonly Queue<uint> abandoned;

        public Copy(uint id, long bytes, Queue<uint> abandoned)
        {
            (Id, this.bytes, this.abandoned) = (id, bytes, abandoned);
            GC.AddMemoryPressure(bytes);
        }

        public uint Id { get; }

        ~Copy()
        {
            GC.RemoveMemoryPressure(bytes);
            lock (abandoned) abandoned.Enqueue(Id);
        }
    }
}
