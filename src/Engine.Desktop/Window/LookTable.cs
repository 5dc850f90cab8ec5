using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The looks that a picture uses, as a texture that the shader reads: a row for each.</summary>
internal sealed unsafe class LookTable
{
    /// <summary>The place of the table among the textures of the shader.</summary>
    public const int Unit = 1;

    private static readonly int TexelsInRow = sizeof(LookRow) / sizeof(Color);

    private uint texture;
    private int rows;

    public void Write(ReadOnlySpan<LookRow> looks)
    {
        if (looks.IsEmpty) return;
        if (looks.Length > rows) Grow(looks.Length);
        fixed (LookRow* first = looks)
            Rlgl.UpdateTexture(texture, 0, 0, TexelsInRow, looks.Length, PixelFormat.UncompressedR32G32B32A32, first);
        Rlgl.ActiveTextureSlot(Unit);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
    }

    private void Grow(int needed)
    {
        if (texture != 0) Rlgl.UnloadTexture(texture);
        rows = Math.Max(64, needed * 2);
        texture = Rlgl.LoadTexture(null, TexelsInRow, rows, PixelFormat.UncompressedR32G32B32A32, 1);
    }
}
