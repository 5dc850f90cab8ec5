/*
 * Opens a battle against four foes, waits until the player can aim, fills the field with wards,
 * lets it settle and then times its frames. Everything runs on one thread and reaches the battle
 * through BattleSystem.instance, which is there only once the scene has loaded, so the waiting
 * loop must come first.
 */
using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Game;
using Playtest;
using Vector2 = System.Numerics.Vector2;

/// <summary>What a quiet moment of a full battle costs the game's thread, at 1920 x 1080 and without the buffer swap.</summary>
internal static class BattleFrameBenchmark
{
    private const int Wards = 20, Frames = 600;

    public static void Run()
    {
        using var store = new TemporaryFolder();
        using var game = new DesktopGame("Benchmark", Path.Combine(AppContext.BaseDirectory, "content"), store.Path, seed: 1, script: new ScriptedInput());
        game.Window.Apply(new Vector2(1920, 1080), WindowMode.Windowed, verticalSync: false);
        PaperWardGame.SetUp();
        new BattleSetup { Deck = $"InkDart*{Wards}", Enemies = "BroomImp JarImp SandalImp BroomImp" }.Open();
        while (game.Session.Scenes.IsLoading || BattleSystem.instance is not { Player.CanAim: true }) game.RunFrame();
        BattleSystem.instance.Player.GlobalClickHandler!.dragAnimationTimer!.StopTimer();
        var field = BattleSystem.instance.ScrollSpawner;
        // Asks only for the shortfall: with 5 wards already lying there, 15 more make up the 20 of
        // the deck.
        field.RequestSpawn(Wards - field.SpawnedList.Count);
        for (var i = 0; i < 300; i++) game.RunFrame();

        // This first round is thrown away, so that one-time costs such as compiling do not reach
        // the printed numbers.
        Measure(game);
        var (milliseconds, bytes) = Measure(game);
        Console.WriteLine($"battle, {field.SpawnedList.Count} wards and {BattleSystem.instance.AliveEnemies.Count} foes: {milliseconds:0.00} ms a frame, {bytes} bytes");
    }

    /// <summary>The median of many frames, and what all of them left to the garbage collector.</summary>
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
            // Swapped after the time is taken, though what the swap allocates on this thread still
            // counts in the bytes.
            game.Window.Swap();
        }
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        Array.Sort(times);
        // Of 600 sorted times this takes index 300, so a few slow frames hardly move it.
        return (times[Frames / 2], bytes);
    }
}
