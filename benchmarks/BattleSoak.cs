using System.Diagnostics;
using System.Globalization;
using Game;
using Playtest;

/// <summary>A thousand battles of chance for each pupil, on all cores. Every one must end, without a fault.</summary>
internal static class BattleSoak
{
    private const int Count = 4000;

    public static void Run()
    {
        var watch = Stopwatch.StartNew();
        var played = Play(0, Count);
        Console.WriteLine($"{Count} battles ({played.Sum(static b => b.Seconds) / 3600:0.0} hours of play) in {watch.Elapsed.TotalSeconds:0} s: "
            + $"{played.Count(static b => b.Result == eResultState.Won)} won, {played.Count(static b => b.Result == eResultState.Lost)} lost");
        for (var seed = 0; seed < Count; seed++)
        {
            if (played[seed].Result == eResultState.Null) Console.WriteLine($"Battle {seed} did not end.");
            foreach (var fault in played[seed].Faults) Console.WriteLine($"Battle {seed}: {fault}");
        }
    }

    /// <summary>How each of some battles ends, a line each, with what went wrong: two versions of the game can be compared by these lines.</summary>
    public static void Print(int count, int first)
    {
        foreach (var (i, battle) in Play(first, count).Index())
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{first + i} {battle.Result} {battle.Hp} HP {battle.Seconds:0.00} s {string.Join("; ", battle.Faults)}").TrimEnd());
    }

    private static RandomBattle[] Play(int first, int count)
    {
        var played = new RandomBattle[count];
        Parallel.For(0, count, RunSoak.Cores, i => played[i] = RandomBattle.Play(first + i));
        return played;
    }
}
