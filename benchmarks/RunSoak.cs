using System.Diagnostics;
using Engine;
using Game;
using Playtest;

/// <summary>Whole runs, played by chance. Every one must end, without a fault; in a third of them the foes fall quickly, so that some are won.</summary>
internal static class RunSoak
{
    /// <summary>Left to itself, the pool begins ever more runs beside those that take long, until the memory is full.</summary>
    internal static readonly ParallelOptions Cores = new() { MaxDegreeOfParallelism = Environment.ProcessorCount };

    private static readonly InputDevice[] devices = [InputDevice.Mouse, InputDevice.Keyboard, InputDevice.Pad];

    /// <returns>Whether all was well.</returns>
    public static bool Play(int runsOfEach, int first = 0, int relics = 0)
    {
        var watch = Stopwatch.StartNew();
        var played = new RandomRun[RandomBattle.Pupils.Length * runsOfEach];
        Parallel.For(0, played.Length, Cores, i => played[i] = RandomRun.Play(first + i, isStrong: i / RandomBattle.Pupils.Length % 3 == 0, devices[(i + i / 12) % 3], relics));
        foreach (var pupil in played.GroupBy(static run => run.Pupil))
        {
            var lost = Enumerable.Range(0, 3).Select(act => pupil.Count(run => run.Result == eResultState.Lost && run.Act == act));
            Console.WriteLine($"{pupil.Key,-7} {pupil.Count()} runs: {pupil.Count(static run => run.Result == eResultState.Clear)} won, lost in the three acts {string.Join(", ", lost)}");
        }
        Console.WriteLine($"Runs on each watch, from the quiet night on: {string.Join(" ", Enumerable.Range(0, DifficultyPanelManager.LastWatch + 1).Select(watch => played.Count(run => run.Watch == watch)))}");
        Console.WriteLine($"{played.Sum(static run => run.Seconds) / 3600:0.0} hours of play in {watch.Elapsed.TotalSeconds:0} s");
        var faults = played.SelectMany((run, i) => run.Faults.Select(fault => $"Run {first + i} ({run.Device}): {fault}")).ToArray();
        foreach (var fault in faults) Console.WriteLine(fault);
        return faults.Length == 0;
    }
}
