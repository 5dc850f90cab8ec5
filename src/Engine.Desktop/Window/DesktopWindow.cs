using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>The window on the player's screen. There is one at a time, and the thread that opened it draws.</summary>
public sealed unsafe class DesktopWindow : IWindow, IDisposable
{
    /// <summary>Held by the sound while it lets go of a device: SDL asks that, too, for news.</summary>
    internal static readonly Lock News = new();

    private static readonly Vector2 Smallest = new(320, 180);

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GraphicsCard card;

    /// <summary>What was asked for last. The screen may not have room for it, and the player may have changed the window since.</summary>
    private (Vector2 Size, WindowMode Mode) wanted;

    /// <param name="icon">The PNG file that stands for the window among others.</param>
    public DesktopWindow(string title, Vector2 size, string? icon = null)
    {
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8); // the click that calls the window counts
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8); // under a window manager it tells some clicks twice
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        window = SDL_CreateWindow(
            title, (int)size.X, (int)size.Y,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        context = window is null ? null : SDL_GL_CreateContext(window);
        if (context is null) throw new PlatformNotSupportedException($"There is no window with OpenGL 3.3: {SDL_GetError()}");

        SDL_SetWindowMinimumSize(window, (int)Smallest.X, (int)Smallest.Y);
        if (icon is not null && SDL_LoadPNG(icon) is var picture && picture is not null)
        {
            SDL_SetWindowIcon(window, picture);
            SDL_DestroySurface(picture);
        }
        HasVerticalSync = SDL_GL_SetSwapInterval(1);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        LoadOpenGL(&FindInOpenGL);
        Rlgl.GlInit((int)size.X, (int)size.Y);
        card = new GraphicsCard();
        Measure();
        MeetScreen();
    }

    /// <summary>Hears what happens to the window and to the devices, in its order.</summary>
    internal event Action<SDL_Event>? Happened;

    /// <summary>The size in real pixels. While the window is minimised it keeps its last one.</summary>
    public Vector2 Size { get; private set; }

    public Vector2 ScreenSize
    {
        get
        {
            var screen = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(window));
            return screen is null ? Size : new Vector2(screen->w, screen->h) * screen->pixel_density; // every screen may be off
        }
    }

    public bool HasFocus => Is(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);

    /// <summary>False while there is nothing to draw on.</summary>
    public bool IsVisible => !Is(SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED);

    /// <summary>The player has asked to end the game since the last <see cref="Poll"/>.</summary>
    public bool IsAskedToClose { get; private set; }

    public bool HasVerticalSync { get; private set; }

    /// <summary>How many pictures the screen shows in a second.</summary>
    public float RefreshRate { get; private set; }

    /// <summary>Lets the player see the window, whatever lies over it.</summary>
    public void ComeForward()
    {
        if (Is(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    /// <summary>Takes in what has happened to the window, and what the player has done.</summary>
    public void Poll()
    {
        IsAskedToClose = false;
        if (!News.TryEnter()) return; // the next picture hears of it
        try
        {
            SDL_Event news;
            while (SDL_PollEvent(&news)) Take(news);
        }
        finally
        {
            News.Exit();
        }
    }

    public void Show(DrawList list)
    {
        Draw(list);
        Swap();
    }

    /// <summary>Draws a picture that is not seen yet.</summary>
    public void Draw(DrawList list) => card.Draw(list);

    /// <summary>Brings what was drawn to the screen.</summary>
    public void Swap() => SDL_GL_SwapWindow(window);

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

    /// <summary>Does nothing to the window unless size or mode is another than at the last time: the player may have changed it by hand.</summary>
    public void Apply(Vector2 size, WindowMode mode, bool verticalSync)
    {
        HasVerticalSync = SDL_GL_SetSwapInterval(verticalSync ? 1 : 0) && verticalSync;
        if (wanted == (size, mode)) return;

        wanted = (size, mode);
        SDL_DisplayMode own;
        if (mode != WindowMode.Windowed) SDL_SetWindowFullscreenMode(window, mode == WindowMode.FullScreen && FindMode(size, &own) ? &own : null);
        SDL_SetWindowFullscreen(window, mode != WindowMode.Windowed);
        var isObeyed = SDL_SyncWindow(window);
        if (mode == WindowMode.Windowed) Resize(size);
        else if (!isObeyed) Resize(ScreenSize); // a screen without a window manager
        Measure();
    }

    public void Prepare(Texture texture) => card.Prepare(texture);
    public void Forget(Texture texture) => card.Forget(texture);

    public void Dispose()
    {
        Rlgl.GlClose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    internal void SetCursor(CursorMode mode)
    {
        SDL_SetWindowMouseGrab(window, mode == CursorMode.Locked);
        if (mode == CursorMode.Visible) SDL_ShowCursor();
        else SDL_HideCursor();
    }

    /// <summary>From a place of the window as the system counts it, from above, to pixels from the lower left corner.</summary>
    internal Vector2 ToPixels(Vector2 place)
    {
        var pixels = place * SDL_GetWindowPixelDensity(window);
        return new Vector2(pixels.X, Size.Y - pixels.Y);
    }

    private void Take(in SDL_Event news)
    {
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: IsAskedToClose = true; break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: SDL_DisableScreenSaver(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: SDL_EnableScreenSaver(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED: Measure(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED or SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED: MeetScreen(); break;
        }
        Happened?.Invoke(news);
    }

    private bool Is(SDL_WindowFlags state) => (SDL_GetWindowFlags(window) & state) != 0;

    /// <summary>
    /// The screen's own mode for a size, if that is smaller than the desktop. A larger one pushes other screens aside, and in a mode of its own
    /// the window vanishes as soon as the player turns to another screen.
    /// </summary>
    private bool FindMode(Vector2 size, SDL_DisplayMode* found)
    {
        if (!SDL_GetClosestFullscreenDisplayMode(SDL_GetDisplayForWindow(window), (int)size.X, (int)size.Y, 0, true, found)) return false;
        var (mode, desktop) = (new Vector2(found->w, found->h) * found->pixel_density, ScreenSize);
        return mode != desktop && mode.X <= desktop.X && mode.Y <= desktop.Y;
    }

    /// <summary>Puts the window with its title and borders into the middle of its screen. It gets no larger than there is room.</summary>
    private void Resize(Vector2 pixels)
    {
        SDL_RestoreWindow(window);
        SDL_SyncWindow(window);
        SDL_Rect room;
        int top, left, bottom, right;
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room);
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        var (space, size) = (new Vector2(room.w - left - right, room.h - top - bottom), pixels / SDL_GetWindowPixelDensity(window));
        size = Vector2.Min(size, space);
        SDL_SetWindowSize(window, (int)size.X, (int)size.Y);
        SDL_SetWindowPosition(window, room.x + left + (int)(space.X - size.X) / 2, room.y + top + (int)(space.Y - size.Y) / 2);
        SDL_SyncWindow(window);
    }

    private void Measure()
    {
        int width, height;
        if (SDL_GetWindowSizeInPixels(window, &width, &height) && width > 0 && height > 0) Size = new Vector2(width, height);
    }

    private void MeetScreen()
    {
        var screen = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        RefreshRate = screen is not null && screen->refresh_rate > 0 ? screen->refresh_rate : 60;
    }

    /// <summary>Tells the drawing library where the functions of OpenGL are.</summary>
    [DllImport("raylib", EntryPoint = "rlLoadExtensions")]
    private static extern void LoadOpenGL(delegate* unmanaged[Cdecl]<byte*, nint> find);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static nint FindInOpenGL(byte* function) => SDL_GL_GetProcAddress(function);
}
