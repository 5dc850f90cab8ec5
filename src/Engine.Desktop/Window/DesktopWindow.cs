using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window on the player's screen. There is one at a time, and the thread that opened it draws.</summary>
public sealed unsafe class DesktopWindow : IWindow, IDisposable
{
    private static readonly Vector2 Smallest = new(320, 180);

    /// <summary>The player may drag the window to another screen. To ask for it takes long.</summary>
    private const int PollsBetweenScreens = 60;

    private readonly GraphicsCard card;
    private int polls;
    private WindowMode mode;

    /// <summary>What was asked for; a screen that cannot show it in full-screen mode takes its nearest size.</summary>
    private Vector2 wanted;

    public DesktopWindow(string title, Vector2 size)
    {
        var flags = ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow;
        if (OperatingSystem.IsMacOS()) flags |= ConfigFlags.HighDpiWindow; // elsewhere a window counts real pixels by itself
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(flags);
        Raylib.InitWindow((int)size.X, (int)size.Y, title);
        Raylib.SetWindowMinSize((int)Smallest.X, (int)Smallest.Y);
        card = new GraphicsCard();
        Size = size;
        Poll();
    }

    /// <summary>The size in real pixels. While the window is minimised it keeps its last one.</summary>
    public Vector2 Size { get; private set; }

    public Vector2 ScreenSize => new(Raylib.GetMonitorWidth(Raylib.GetCurrentMonitor()), Raylib.GetMonitorHeight(Raylib.GetCurrentMonitor()));

    public bool HasFocus => Raylib.IsWindowFocused();

    /// <summary>False while there is nothing to draw on.</summary>
    public bool IsVisible { get; private set; }

    /// <summary>The player has pressed the window's close button since the last <see cref="Poll"/>.</summary>
    public bool IsAskedToClose => Raylib.WindowShouldClose();

    public bool HasVerticalSync => Raylib.IsWindowState(ConfigFlags.VSyncHint);

    /// <summary>How many pictures the screen shows in a second.</summary>
    public float RefreshRate { get; private set; }

    /// <summary>Takes in what has happened to the window, and the presses and movements made in it.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        var size = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        IsVisible = size is { X: > 0, Y: > 0 } && !Raylib.IsWindowMinimized();
        if (IsVisible) Size = size;
        if (polls++ % PollsBetweenScreens == 0) RefreshRate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is var rate and > 0 ? rate : 60;
    }

    public void Show(DrawList list)
    {
        Draw(list);
        Swap();
    }

    /// <summary>Draws a picture that is not seen yet.</summary>
    public void Draw(DrawList list) => card.Draw(list);

    /// <summary>Brings what was drawn to the screen.</summary>
    public void Swap() => Raylib.SwapScreenBuffer();

    /// <summary>Writes what would now be seen into a PNG file.</summary>
    public void Save(DrawList list, string file)
    {
        card.Draw(list);
        var (width, height) = ((int)list.Size.X, (int)list.Size.Y);
        var image = new Raylib_cs.Image
        {
            Data = Rlgl.ReadScreenPixels(width, height), Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
        };
        Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
    }

    public void Apply(Vector2 size, WindowMode mode, bool verticalSync)
    {
        if (verticalSync) Raylib.SetWindowState(ConfigFlags.VSyncHint | FlagOf(this.mode)); // left out, the mode would end
        else Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        if (mode == this.mode && (mode == WindowMode.Borderless || size == (mode == WindowMode.FullScreen ? wanted : Size))) return;

        wanted = size;
        Leave(this.mode);
        if (mode != WindowMode.Borderless) Raylib.SetWindowSize((int)size.X, (int)size.Y);
        if (mode == WindowMode.Borderless) Raylib.ToggleBorderlessWindowed();
        if (mode == WindowMode.FullScreen) Raylib.ToggleFullscreen();
        this.mode = mode;
        Poll();
    }

    public void Prepare(Texture texture) => card.Prepare(texture);

    public void Dispose() => Raylib.CloseWindow();

    private static ConfigFlags FlagOf(WindowMode mode) => mode switch
    {
        WindowMode.FullScreen => ConfigFlags.FullscreenMode,
        WindowMode.Borderless => ConfigFlags.BorderlessWindowMode,
        _ => 0,
    };

    private static void Leave(WindowMode mode)
    {
        if (mode == WindowMode.Borderless) Raylib.ToggleBorderlessWindowed();
        if (mode == WindowMode.FullScreen) Raylib.ToggleFullscreen();
    }
}
