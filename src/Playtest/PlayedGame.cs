namespace Playtest;

/// <summary>The real game, played by a script: without a window, as fast as the machine can, on a stepped clock.</summary>
public sealed class PlayedGame : IDisposable
{
    private readonly TemporaryFolder? ownFolder;
    private readonly Action update;

    /// <param name="open">What to show; the game from its very start when left out. Layers and scenes are known by then.</param>
    /// <param name="storeFolder">Where saves lie. Left out, the game gets an empty folder of its own that goes with it.</param>
    /// <param name="systemLanguage">The code of the language that the machine speaks.</param>
    /// <param name="contentFolder">What the game reads in place of what was built.</param>
    public PlayedGame(Action? open = null, int seed = 1, string? storeFolder = null, string systemLanguage = "en", string? contentFolder = null)
    {
        Input = new();
        StoreFolder = storeFolder ?? (ownFolder = new()).Path;
        Session = new Session(new Platform
        {
            ContentFolder = contentFolder ?? Path.Combine(AppContext.BaseDirectory, "content"),
            Store = new KeyValueStore(StoreFolder),
            Input = Input,
            SystemLanguage = systemLanguage,
        }, seed);
        update = Session.Update;
        if (open is null)
        {
            PaperWardGame.Start();
        }
        else
        {
            PaperWardGame.SetUp();
            open();
        }
    }

    /// <summary>A game that can be watched. It belongs to whoever shows it.</summary>
    /// <param name="update">Makes one frame.</param>
    public PlayedGame(Session session, ScriptedInput input, Action update) => (Session, Input, StoreFolder, this.update) = (session, input, "", update);

    public Session Session { get; }
    public ScriptedInput Input { get; }

    /// <summary>Looks at each frame.</summary>
    public Action? Onlooker { get; set; }

    public string StoreFolder { get; }

    /// <summary>Everything that went wrong so far.</summary>
    public List<string> Faults => [.. Session.Log.Lines.Where(l => l.Level >= LogLevel.Error).Select(l => l.Text)];

    public void RunFrames(int frames)
    {
        for (var i = 0; i < frames && !Session.HasQuit; i++) Step();
    }

    public void Run(float seconds) => RunFrames((int)MathF.Round(seconds / GameTime.FrameLength));

    /// <summary>Plays on until the condition holds; false when it did not within <paramref name="limit"/> seconds.</summary>
    public bool RunUntil(Func<bool> condition, float limit = 60)
    {
        for (var left = limit; left > 0 && !Session.HasQuit; left -= GameTime.FrameLength)
        {
            if (condition()) return true;
            Step();
        }
        return condition();
    }

    /// <summary>Presses and releases the pointer on a place in the world.</summary>
    public void Click(Vector2 world)
    {
        Input.MovePointer(Session.Screen.ToPixels(world));
        RunFrames(1);
        Input.Press();
        RunFrames(1);
        Input.Release();
        RunFrames(1);
    }

    /// <summary>Pulls the pointer from one place in the world to another and lets go there.</summary>
    public void Drag(Vector2 from, Vector2 to, float seconds = 0.2f)
    {
        Input.MovePointer(Session.Screen.ToPixels(from));
        RunFrames(1);
        Input.Press();
        var frames = Math.Max(1, (int)(seconds / GameTime.FrameLength));
        for (var i = 0; i <= frames; i++)
        {
            Input.MovePointer(Session.Screen.ToPixels(Vector2.Lerp(from, to, (float)i / frames)));
            RunFrames(1);
        }
        Input.Release();
        RunFrames(1);
    }

    public void Tap(Key key)
    {
        Input.Press(key);
        RunFrames(1);
        Input.Release(key);
        RunFrames(1);
    }

    public void Tap(PadButton button)
    {
        Input.Press(button);
        RunFrames(1);
        Input.Release(button);
        RunFrames(1);
    }

    /// <summary>The same press with any device: on this thing of a screen, or with this key or button.</summary>
    public void Tap(InputDevice device, SceneObject thing, Key key, PadButton button)
    {
        if (device == InputDevice.Mouse) Click(Session.Screen.ToWorld(thing.Rect!.PixelBounds.Center));
        else if (device == InputDevice.Keyboard) Tap(key);
        else Tap(button);
    }

    public void Dispose()
    {
        Session.Dispose();
        ownFolder?.Dispose();
    }

    private void Step()
    {
        update();
        if (!Session.HasQuit) Onlooker?.Invoke();
    }
}
