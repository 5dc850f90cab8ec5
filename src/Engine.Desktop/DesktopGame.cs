using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Desktop;

/// <summary>The game on the player's machine: window, devices, and a session that runs in them.</summary>
public sealed class DesktopGame : IDisposable
{
    private readonly DesktopInput input;
    private readonly FrameClock clock = new();
    private long lastPicture = Stopwatch.GetTimestamp();

    /// <param name="contentFolder">What the build made from <c>content/</c>.</param>
    /// <param name="storeFolder">Where saves lie.</param>
    /// <param name="script">Plays in place of the devices.</param>
    /// <exception cref="PlatformNotSupportedException">The machine cannot draw the game.</exception>
    /// <exception cref="DllNotFoundException">The machine lacks a library.</exception>
    public DesktopGame(string title, string contentFolder, string storeFolder, int? seed = null, bool isDevelopment = false, ScriptedInput? script = null)
    {
        const string Fonts = "libfontconfig.so.1"; // without it there would be a window, but no letter in it
        if (OperatingSystem.IsLinux() && !NativeLibrary.TryLoad(Fonts, out _)) throw new DllNotFoundException(Fonts);
        Window = new DesktopWindow(title, new Vector2(1280, 720), Path.Combine(contentFolder, "icon.png"));
        input = new DesktopInput(Window);
        Session = new Session(new Platform
        {
            ContentFolder = contentFolder,
            Store = new KeyValueStore(storeFolder),
            Window = Window,
            Input = script is null ? input : script,
            Sound = new SoundDevice(),
            SystemLanguage = MachineLanguage.Code,
            IsDevelopment = isDevelopment,
        }, seed ?? Random.Shared.Next());
    }

    public DesktopWindow Window { get; }
    public Session Session { get; }

    /// <summary>Tells the player why there is no game: nobody sees the errors of a program that was started with a double click.</summary>
    /// <param name="term">What it means, in the machine's language.</param>
    public static unsafe void Excuse(string title, string contentFolder, string term, Exception fault)
    {
        using var mute = new Session(new Platform { ContentFolder = contentFolder, Store = new KeyValueStore(""), SystemLanguage = MachineLanguage.Code }, seed: 0);
        mute.Texts.FollowMachine();
        Console.Error.WriteLine(fault.Message);
        SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, $"{mute.Texts[term]}\n\n{fault.Message}", null);
    }

    /// <summary>Plays until the player or the game ends it.</summary>
    public void Run()
    {
        while (!Session.HasQuit) RunPicture();
    }

    /// <summary>Makes the updates that are due, and one picture.</summary>
    public void RunPicture()
    {
        Poll();

        var now = Stopwatch.GetTimestamp();
        var due = clock.Advance(Stopwatch.GetElapsedTime(lastPicture, now).TotalSeconds, Window.RefreshRate);
        lastPicture = now;
        for (var i = 0; i < due && !Session.HasQuit; i++) Session.Update();

        if (Window.IsVisible) Window.Show(Session.Screen.Compose(clock.Share));
        WaitForDisplay();
    }

    /// <summary>Makes exactly one update, as fast as the machine can, and now and then a picture: for scripts and tests.</summary>
    public void RunFrame()
    {
        const int FramesToPicture = 6;
        Poll();
        Session.Update();
        if (Window.IsVisible && Session.Time.Frame % FramesToPicture == 0) Window.Show(Session.Screen.Compose());
    }

    /// <summary>Writes what the player sees into a PNG file.</summary>
    public void SavePicture(string file)
    {
        Session.Screen.Complete();
        Window.Save(Session.Screen.Compose(clock.Share), file);
    }

    public void Dispose()
    {
        Session.Dispose();
        input.Dispose();
        Window.Dispose();
    }

    private void Poll()
    {
        Window.Poll();
        input.Poll();
        if (!Window.IsAskedToClose) return;
        Session.RequestClose();
        if (!Session.HasQuit) Window.ComeForward(); // the game has a question, and the window may be minimised
    }

    /// <summary>
    /// Vertical sync waits by itself, but not in a hidden window nor on every machine: nobody needs more pictures than the screen shows,
    /// and who does something else beside the game needs few.
    /// </summary>
    private void WaitForDisplay()
    {
        const double Aside = 1 / 30.0;
        var wanted = Window.HasFocus ? (Window.HasVerticalSync ? 0.9 : 1) / Window.RefreshRate : Aside;
        var left = wanted - Stopwatch.GetElapsedTime(lastPicture).TotalSeconds;
        if (left > 0) Thread.Sleep((int)(left * 1000));
    }
}
