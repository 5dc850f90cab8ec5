/*
 * Draws a DrawList with one vertex array and one corner buffer, made once and refilled for each
 * part of a list. Draw clears the picture, brings textures and looks up to date, then hands the
 * quads to DrawPart, one bufferful at a time. DrawPart goes through the batches in their order and
 * sets clip, target, texture and shader before each draw call. The indices stay as they were
 * loaded, since all quads share one pattern.
 */
using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws what the game has put together.</summary>
internal sealed unsafe class GraphicsCard
{
    /// <summary>As many as 16-bit numbers can tell corners apart.</summary>
    private const int QuadsInBuffer = ushort.MaxValue / 4;

    private const int Float = 0x1406, UnsignedByte = 0x1401; // as OpenGL calls them

    private readonly TextureStore textures = new();
    private readonly LookTable looks = new();
    private readonly SideSheet aside = new();
    private readonly Shader plain = new("plain.frag"), withLooks = new("looks.frag");
    private readonly uint array, corners;

    public GraphicsCard()
    {
        (array, corners) = CreateBuffer();
        Rlgl.DisableBackfaceCulling(); // mirrored pictures have their back to us
        Rlgl.SetBlendMode(BlendMode.Alpha); // what was set in an earlier window counts as set already
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
    }

    public void Prepare(Texture texture) => textures.Prepare(texture);
    public void Forget(Texture texture) => textures.Forget(texture);

    public void Draw(DrawList list)
    {
        var size = list.Size;
        var (width, height) = ((int)size.X, (int)size.Y);
        Rlgl.Viewport(0, 0, width, height);
        var background = list.Background.Packed;
        Rlgl.ClearColor((byte)background, (byte)(background >> 8), (byte)(background >> 16), 255);
        Rlgl.ClearScreenBuffers();

        foreach (var batch in list.Batches)
            if (batch.Texture != list.Aside) textures.Prepare(batch.Texture);
        looks.Write(list.Looks);
        Rlgl.EnableVertexArray(array);
        for (var first = 0; first < list.Vertices.Length / 4; first += QuadsInBuffer) DrawPart(list, first);
        Rlgl.DisableVertexArray();
        // Clearing obeys the scissor box, so a clip left on would keep the next picture from being
        // wiped whole.
        Rlgl.DisableScissorTest();
    }

    /// <summary>Draws as many quads as fit into a buffer.</summary>
    private void DrawPart(DrawList list, int first)
    {
        var end = Math.Min(first + QuadsInBuffer, list.Vertices.Length / 4);
        fixed (Vertex* vertices = list.Vertices[(first * 4)..(end * 4)])
            Rlgl.UpdateVertexBuffer(corners, vertices, (end - first) * 4 * sizeof(Vertex), 0);

        foreach (var batch in list.Batches)
        {
            // A batch may straddle two parts, so only its share of this one is drawn. With 16383
            // quads to a part, a batch of 10 from quad 16380 gives 3 quads here and 7 at the start
            // of the next.
            var (from, to) = (Math.Max(batch.FirstQuad, first), Math.Min(batch.FirstQuad + batch.Quads, end));
            if (from >= to) continue;
            // The clip is set before the turn to the sheet, because Turn wipes the sheet and the
            // scissor box limits that wiping.
            Cut(batch.Clip, list.Size);
            if (batch.IsAside != aside.IsOpen) aside.Turn((int)list.Size.X, (int)list.Size.Y);
            if (batch.Texture == list.Aside) aside.Use();
            else textures.Use(batch.Texture);
            (batch.HasLooks ? withLooks : plain).Use(list.Size, batch.Shade);
            Rlgl.DrawVertexArrayElements((from - first) * 6, (to - from) * 6, null);
        }
    }

    private static void Cut(PixelBox clip, Vector2 size)
    {
        if (clip == new PixelBox(0, 0, (int)size.X, (int)size.Y))
        {
            Rlgl.DisableScissorTest();
            return;
        }
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(clip.Left, clip.Bottom, clip.Right - clip.Left, clip.Top - clip.Bottom);
    }

    private static (uint Array, uint Corners) CreateBuffer()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var corners = Rlgl.LoadVertexBuffer(null, QuadsInBuffer * 4 * sizeof(Vertex), true);
        // A corner is two floats, two floats, one float and four bytes, at offsets that must match
        // the layout of Vertex. The bytes reach the shader as 0 to 1.
        SetPart(0, 2, Float, 0);
        SetPart(1, 2, Float, 8);
        SetPart(2, 1, Float, 16);
        SetPart(3, 4, UnsignedByte, 20);
        var indices = IndicesOfQuads();
        fixed (ushort* numbers = indices) Rlgl.LoadVertexBufferElement(numbers, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        return (array, corners);

        static void SetPart(uint location, int size, int type, int offset)
        {
            Rlgl.SetVertexAttribute(location, size, type, type == UnsignedByte, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute(location);
        }
    }

    /// <summary>Two triangles for every four corners.</summary>
    private static ushort[] IndicesOfQuads()
    {
        ReadOnlySpan<ushort> corners = [0, 1, 2, 0, 2, 3];
        var indices = new ushort[QuadsInBuffer * 6];
        // Index 7 belongs to the second quad: 7 / 6 * 4 = 4, plus corners[1] = 1, gives 5. The
        // highest value is 65531, which still fits a ushort.
        for (var i = 0; i < indices.Length; i++) indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        return indices;
    }
}
