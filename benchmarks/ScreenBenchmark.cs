using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;
using Vector2 = System.Numerics.Vector2;

/// <summary>The screens of a run, as full as they get, at 1920 x 1080: how long each loads behind the curtain, and what a quiet moment of it costs.</summary>
internal static class ScreenBenchmark
{
    private const int Wards = 20, Frames = 120;

    /// <summary>In seconds. By then everything has come in, and only breathes.</summary>
    private const float Settling = 5;

    private static readonly string deck = $"InkDart*{Wards}";

    private static readonly (string Name, Action Open)[] screens =
    [
        ("title", new TitleSetup { Runs = "Wren Flint Clover", Experience = 100, Watch = 3 }.Open),
        ("map", new MapSetup { Act = 2, Steps = 5 }.Open),
        ("battle", new BattleSetup { Act = 2, Deck = deck, Enemies = "TwiceCalledSoldier EmptyBowl RootlessPenitent FrostUsher", Statuses = "Pierce*5 Vulnerable*9", EnemyStatuses = "Poison*9 Vulnerable*9" }.Open),
        ("lord", new BattleSetup { Act = 1, Deck = deck, Enemies = "TheLanternBride", Node = NodeType.Boss }.Open),
        Room("shop", SchoolShopScene.Name, NodeType.Merchant),
        Room("rest", RestSiteScene.Name, NodeType.RestSite),
        Room("upgrade", UpgradeRoomScene.Name, NodeType.Upgrade),
        Room("treasure", TreasureRoomScene.Name, NodeType.Treasure),
        ("meeting", new MeetingSetup(103) { Act = 2 }.Open),
        ("book", TestScene.All.First(static scene => scene.Name == "codex").Open),
    ];

    public static void Run()
    {
        foreach (var (name, open) in screens)
        {
            using var store = new TemporaryFolder();
            using var game = new DesktopGame("Benchmark", Path.Combine(AppContext.BaseDirectory, "content"), store.Path, seed: 1, script: new ScriptedInput());
            game.Window.Apply(new Vector2(1920, 1080), WindowMode.Windowed, verticalSync: false);
            PaperWardGame.SetUp();
            _ = GameDataManager.instance; // has read all content long before
            var seconds = Load(game, open);
            var most = 0.0;
            if (BattleSystem.instance is { Exists: true } battle) FillField(game, battle, RunFrame);
            for (var i = 0; i < Settling / GameTime.FrameLength; i++) RunFrame();

            Measure(game);
            var (milliseconds, bytes) = Measure(game);
            Console.WriteLine($"{name,-8} loads in {seconds:0.00} s; a frame takes {milliseconds:0.00} ms and draws {Pixels.Drawn(game.Session.Screen.Compose()):0.0} screens, before that up to {most:0.0}; {Frames} frames leave {bytes} bytes");

            void RunFrame()
            {
                game.RunFrame();
                most = Math.Max(most, Pixels.Drawn(game.Session.Screen.Compose()));
            }
        }
    }

    private static (string, Action) Room(string name, string scene, NodeType node) => (name, new BattleSetup { Scene = scene, Node = node, Act = 2, Deck = deck }.Open);

    /// <summary>Until the curtain would open.</summary>
    private static double Load(DesktopGame game, Action open)
    {
        var start = Stopwatch.GetTimestamp();
        open();
        while (game.Session.Scenes.IsLoading) game.RunPicture();
        for (var settled = game.Session.Time.Frame + FadeSceneManager.FramesToSettle; game.Session.Time.Frame < settled;) game.RunPicture();
        game.Session.Screen.Complete();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>Lays out all wards, in a turn that waits for the player, and lets the banner of a turn pass over them.</summary>
    private static void FillField(DesktopGame game, BattleSystem battle, Action runFrame)
    {
        while (!battle.Player.CanAim) runFrame();
        battle.Player.GlobalClickHandler!.dragAnimationTimer!.StopTimer();
        battle.ScrollSpawner.RequestSpawn(Wards - battle.ScrollSpawner.SpawnedList.Count);
        game.Session.Scenes.FindFirst<UIBattleTurnPanel>(includeInactive: true)!.OpenTurnPanel(triggerGlobalEvent: false, onComplete: null);
    }

    /// <summary>The median of many frames without the buffer swap, and what all of them left to the garbage collector.</summary>
    private static (double Milliseconds, long Bytes) Measure(DesktopGame game)
    {
        var times = new double[Frames];
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            game.Session.Update();
            game.Window.Draw(game.Session.Screen.Compose());
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            game.Window.Swap();
        }
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        Array.Sort(times);
        return (times[Frames / 2], bytes);
    }
}
