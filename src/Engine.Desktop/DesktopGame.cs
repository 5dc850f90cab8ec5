using System.Diagnostics;
using System.Numerics;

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
    public DesktopGame(string title, string contentFolder, string storeFolder, int? seed = null, bool isDevelopment = false, ScriptedInput? script = null)
    {
        Window = new DesktopWindow(title, new Vector2(1280, 720), Path.Combine(contentFolder, "icon.png"));
        input = new DesktopInput(Window);
        Session = new Session(new Platform
        {
            ContentFolder = contentFolder,
            Store = new KeyValueStore(storeFolder),
            Window = Window,
            Input = script is null ? input : script,
            Sound = SoundDevice.Open(),
            SystemLanguage = MachineLanguage.Code,
            IsDevelopment = isDevelopment,
        }, seed ?? Random.Shared.Next());
    }

    public DesktopWindow Window { get; }
    public Session Session { get; }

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
        if (Window.IsAskedToClose) Session.Quit();
    }

    /// <summary>Vertical sync waits by itself, but not in a hidden window nor on every machine: nobody needs more pictures than the screen shows.</summary>
    private void WaitForDisplay()
    {
        var wanted = (Window.HasVerticalSync ? 0.9 : 1) / Window.RefreshRate;
        var left = wanted - Stopwatch.GetElapsedTime(lastPicture).TotalSeconds;
        if (left > 0) Thread.Sleep((int)(left * 1000));
    }
}
