using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The copies of the game's textures on the graphics card. A copy goes when its texture is forgotten, or at the latest with it.</summary>
internal sealed unsafe class TextureStore
{
    // The names that OpenGL has for what can be set, and for the values; the last one is the drawing library's own.
    private const int WrapX = 0x2802, WrapY = 0x2803, Clamp = 0x812F;
    private const int FilterSmaller = 0x2801, FilterLarger = 0x2800, Linear = 0x2601, LinearWithCopies = 0x2703;
    private const int HundredthsOfCopy = 0x4000;

    /// <summary>Half a step towards the larger copy: sharper, and not yet uneasy.</summary>
    private const int Sharper = -50;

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

    public void Forget(Texture texture)
    {
        if (!copies.Remove(texture, out var copy)) return;
        Rlgl.UnloadTexture(copy.Id);
        copy.Dispose();
    }

    private Copy Create(Texture texture)
    {
        fixed (uint* pixels = texture.Pixels)
        {
            var pictures = texture.BringsSmallCopies ? SmallCopies.Count(texture.Width, texture.Height) : 1;
            var id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, pictures);
            Set(id, WrapX, Clamp);
            Set(id, WrapY, Clamp);
            Set(id, FilterLarger, Linear);
            Set(id, FilterSmaller, pictures > 1 ? LinearWithCopies : Linear);
            Set(id, HundredthsOfCopy, Sharper);
            return new Copy(id, 4L * texture.Pixels.Length, abandoned);
        }
    }

    private static void MakeSmallCopies(Texture texture, uint id)
    {
        int copies;
        Rlgl.GenTextureMipmaps(id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &copies);
        Set(id, FilterSmaller, LinearWithCopies);
    }

    private static void Set(uint id, int parameter, int value) => Rlgl.TextureParameters(id, parameter, value);

    private void FreeAbandoned()
    {
        lock (abandoned)
            while (abandoned.TryDequeue(out var id)) Rlgl.UnloadTexture(id);
    }

    /// <summary>The memory on the card also counts for the collector, or it would see no reason to let go of a texture.</summary>
    private sealed class Copy : IDisposable
    {
        private readonly long bytes;
        private readonly Queue<uint> abandoned;

        public Copy(uint id, long bytes, Queue<uint> abandoned)
        {
            (Id, this.bytes, this.abandoned) = (id, bytes, abandoned);
            GC.AddMemoryPressure(bytes);
        }

        public uint Id { get; }

        public void Dispose()
        {
            GC.RemoveMemoryPressure(bytes);
            GC.SuppressFinalize(this);
        }

        ~Copy()
        {
            GC.RemoveMemoryPressure(bytes);
            lock (abandoned) abandoned.Enqueue(Id);
        }
    }
}
