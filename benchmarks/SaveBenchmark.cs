using System.Diagnostics;
using Engine;
using Game;
using Playtest;

/// <summary>How long the game stands still while a cleared node is saved: late in a run, with everything found, and beside full records of other slots.</summary>
internal static class SaveBenchmark
{
    public static void Run()
    {
        using var game = new PlayedGame(new BattleSetup().Open);
        var data = GameDataManager.instance;
        foreach (var id in Enumerable.Range(20000, 400)) data.Saves.Slot.deckCollection[id] = true;
        data.Saves.Map = new Map { nodes = [.. Enumerable.Range(0, 60).Select(static i => new Node { point = new(i % 5, i / 5), outgoing = [new(0, 1), new(1, 1)] })] };
        for (var i = 0; i < 9; i++) game.Session.Store.Set($"Record_{i}", string.Concat(Enumerable.Repeat("  \"member\": 12345,\n", 2500)));
        var best = Enumerable.Range(0, 50).Min(_ =>
        {
            var start = Stopwatch.GetTimestamp();
            data.Run.ClearNode();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        });
        Console.WriteLine($"save of a late run: {best:0.0} ms");
    }
}
