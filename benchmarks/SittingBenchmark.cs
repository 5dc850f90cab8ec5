using System.Diagnostics;
using Engine;
using Playtest;

/// <summary>Run after run without closing the game. The same battle must then take as much memory and time as it did after the first of them.</summary>
internal static class SittingBenchmark
{
    private const int Frames = 2000;

    /// <summary>What a slot learns, and what is made at its first use, adds a little.</summary>
    private const double MostGrowth = 1.5;

    private static readonly BattleSetup battle = new() { Deck = "InkDart*20", Enemies = "BroomImp JarImp SandalImp BroomImp" };

    /// <returns>Whether all was well.</returns>
    public static bool Run(int runs)
    {
        using var player = new RunPlayer("Wren", seed: 1, isStrong: true) { StaysInGame = true };
        var (first, last) = ((Megabytes: 0.0, Milliseconds: 0.0), (Megabytes: 0.0, Milliseconds: 0.0));
        for (var run = 1; run <= runs; run++)
        {
            var played = player.Play();
            foreach (var fault in played.Faults) Console.WriteLine(fault);
            if (played.Faults.Count > 0) return false;
            player.LookInto(battle, () => last = Measure());
            if (run == 1) first = last;
            if (run == 1 || run % 10 == 0 || run == runs) Console.WriteLine($"after run {run}: {last.Megabytes:0.0} MB, {last.Milliseconds:0.000} ms a frame");
        }
        return last.Megabytes < MostGrowth * first.Megabytes && last.Milliseconds < MostGrowth * first.Milliseconds;
    }

    /// <summary>
    /// What all that is still in use takes, and the median of many frames without a window. The pages of written letters do not count: there are
    /// more of them with every text, up to a fixed number.
    /// </summary>
    private static (double Megabytes, double Milliseconds) Measure()
    {
        var (session, times) = (Session.Current, new double[Frames]);
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            session.Update();
            session.Screen.Compose();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        var used = GC.GetTotalMemory(forceFullCollection: true) - session.State<GlyphSheet>().Bytes;
        return (used / 1e6, times[Frames / 2]);
    }
}
