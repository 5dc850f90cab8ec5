namespace Engine.Tests;

/// <summary>A game without a window, for one test.</summary>
internal static class TestSession
{
    public static Session New(int seed = 1, IInputSource? input = null, ISoundOutput? sound = null)
    {
        var folder = Path.Combine(Path.GetTempPath(), "paper-ward-tests", Guid.NewGuid().ToString("N"));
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
