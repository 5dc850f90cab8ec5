namespace Engine;

/// <summary>
/// One running game: its clock, scenes and services, and all class-wide state. A thread runs one at a time, so several
/// games can run side by side and nothing leaks from one into the next.
/// </summary>
public sealed class Session : IDisposable
{
    [ThreadStatic] private static Session? current;

    private object?[] states = new object?[64];

    /// <param name="platform">What the machine offers: a window, a silent stage for tests.</param>
    /// <param name="seed">Decides every random draw of the game.</param>
    public Session(Platform platform, int seed)
    {
        current = this;
        Platform = platform;
        Log = new LogBook();
        Time = new GameTime();
        Rng = new RandomStreams(seed);
        Hooks = new HookLists(Log);
        Routines = new RoutineRunner(this);
        Tweens = new TweenRunner(this);
        Assets = new AssetLibrary(this, platform.ContentFolder);
        Scenes = new SceneLoader(this);
        Physics = new PhysicsWorld(this);
        Pools = new ObjectPools(this);
        Input = new InputState(platform.Input, Time);
        Pointer = new PointerDispatch(this);
        Screen = new View(this);
        Audio = new Mixer(this, platform.Sound);
        Store = platform.Store;
        foreach (var finding in Store.Findings) Log.Info("[KeyValueStore] " + finding);
        Texts = new Localisation(this);
    }

    public static Session Current => current ?? throw new InvalidOperationException("No game runs on this thread.");

    public Platform Platform { get; }
    public LogBook Log { get; }
    public GameTime Time { get; }
    public RandomStreams Rng { get; }
    public RoutineRunner Routines { get; }
    public TweenRunner Tweens { get; }
    public AssetLibrary Assets { get; }
    public SceneLoader Scenes { get; }
    public PhysicsWorld Physics { get; }
    public ObjectPools Pools { get; }
    public InputState Input { get; }
    public PointerDispatch Pointer { get; }
    public View Screen { get; }
    public Mixer Audio { get; }
    public KeyValueStore Store { get; }
    public Localisation Texts { get; }

    /// <summary>The game has asked to end.</summary>
    public bool HasQuit { get; private set; }

    /// <summary>Hears in place of the engine that the player closes the window, and may ask before it ends the game.</summary>
    public Action? CloseRequested { get; set; }

    internal HookLists Hooks { get; }

    /// <summary>The class-wide state of this kind: single instances, static events, queues. Made at the first question.</summary>
    public T State<T>() where T : class, new()
    {
        var place = StatePlace<T>.Number;
        if (place < states.Length && states[place] is { } known) return (T)known;
        var made = new T(); // may ask for others, and so make room for them
        if (place >= states.Length) Array.Resize(ref states, 2 * place);
        states[place] = made;
        return made;
    }

    /// <summary>One sixtieth of a second of the game. The order is part of the rules.</summary>
    public void Update()
    {
        current = this;
        Scenes.ActivateReady();
        Time.BeginFrame();
        Input.Read();
        Pointer.Dispatch();
        Hooks.RunStarts();
        while (Time.TakePhysicsStep())
        {
            Physics.BeginStep();
            Hooks.RunPhysicsSteps();
            Physics.Step(Time.PhysicsStep);
            Routines.ResumeAfterPhysics();
        }
        Physics.ShowBetweenSteps(Time.ShareOfNextStep);
        Hooks.RunUpdates();
        Routines.Resume();
        Tweens.Advance();
        Hooks.RunLateUpdates();
        Hooks.RunStarts();
        Pools.ReturnDue();
        Scenes.RunDestroys();
        Assets.Finish();
        Audio.Advance(GameTime.FrameLength);
    }

    public void Quit() => HasQuit = true;

    /// <summary>The player closes the window, or the machine is being shut down.</summary>
    public void RequestClose()
    {
        if (CloseRequested is { } asked) asked();
        else Quit();
    }

    /// <summary>Ends the game: quit hooks, then every scene.</summary>
    public void Dispose()
    {
        current = this;
        Hooks.RunQuits();
        Scenes.EndAll();
        Input.StopRumble();
        Store.Flush();
        Store.Dispose();
        Audio.Dispose();
        current = null;
    }

    /// <summary>Every kind of state has the same place in all sessions: it is asked for thousands of times a frame, too often for a dictionary.</summary>
    private static class StatePlace<T>
    {
        public static readonly int Number = StatePlaces.Next();
    }

    private static class StatePlaces
    {
        private static int last;

        public static int Next() => Interlocked.Increment(ref last);
    }
}
