using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A clear sheet as large as the window, on which things are put together before they fade.</summary>
internal sealed unsafe class SideSheet
{
    private uint buffer, texture;
    private (int Width, int Height) size;

    /// <summary>What is drawn goes to the sheet.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Opens the sheet, wiped where it may be drawn on, or goes back to the window.</summary>
    public void Turn(int width, int height)
    {
        IsOpen = !IsOpen;
        if (!IsOpen)
        {
            Rlgl.DisableFramebuffer();
            return;
        }
        if (size != (width, height)) Create(width, height);
        Rlgl.EnableFramebuffer(buffer);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    public void Use() => Rlgl.EnableTexture(texture);

    private void Create(int width, int height)
    {
        if (buffer != 0)
        {
            Rlgl.UnloadFramebuffer(buffer);
            Rlgl.UnloadTexture(texture);
        }
        size = (width, height);
        buffer = Rlgl.LoadFramebuffer();
        texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.FramebufferAttach(buffer, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
    }
}
