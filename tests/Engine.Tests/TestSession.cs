namespace Engine.Tests;

/// <summary>A game without a window, for one test.</summary>
internal static class TestSession
{
    public static Session New(int seed = 1, IInputSource? input = null, ISoundOutput? sound = null)
    {
        var folder = TestFolder.New();
        var platform = new Platform
        {
            ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
            Store = new KeyValueStore(folder),
            Input = input ?? new ScriptedInput(),
            Sound = sound ?? new SilentOutput(),
        };
        return new Session(platform, seed);
    }

    /// <summary>Runs whole frames.</summary>
    public static void Run(this Session session, int frames)
    {
        for (var i = 0; i < frames; i++) session.Update();
    }

    /// <summary>Runs frames until what goes on in the background has come so far.</summary>
    public static void WaitFor(this Session session, Func<bool> condition)
    {
        for (var i = 0; i < 1000 && !condition(); i++)
        {
            session.Run(1);
            Thread.Sleep(10);
        }
        Assert.True(condition());
    }

    /// <summary>What went wrong so far; a test that expects nothing asserts that this is empty.</summary>
    public static List<string> Faults(this Session session) => [.. session.Log.Lines.Where(l => l.Level >= LogLevel.Error).Select(l => l.Text)];
}

/// <summary>Writes down every hook as it is called, as "name:hook".</summary>
internal sealed class Witness(List<string> heard, string name) : Component
{
    public Action<string>? Then { get; init; }

    protected override void OnCreate() => Hear("create");
    protected override void OnEnable() => Hear("enable");
    protected override void OnStart() => Hear("start");
    protected override void OnUpdate() => Hear("update");
    protected override void OnLateUpdate() => Hear("late");
    protected override void OnDisable() => Hear("disable");
    protected override void OnDestroy() => Hear("destroy");

    private void Hear(string hook)
    {
        heard.Add($"{name}:{hook}");
        Then?.Invoke(hook);
    }
}

/// <summary>Something that can own routines.</summary>
internal sealed class Owner : Component;

/// <summary>A window that nobody looks at, but for which everything is drawn.</summary>
internal sealed class TestWindow : IWindow
{
    public Vector2 Size => new(1920, 1080);
    public Vector2 ScreenSize => Size;
    public bool HasFocus => true;
    public List<Texture> Forgotten { get; } = [];

    public void Apply(Vector2 size, WindowMode mode, bool verticalSync) { }
    public void Forget(Texture texture) => Forgotten.Add(texture);
}
