/*
 * Plays whole runs in parallel, then prints the share won by each pupil and hand, what the battles
 * cost, and which relics, wards and answers go with unusually many or few wins. Run fills one
 * array, which the printing methods read only after all runs have ended. The number of a run picks
 * both its hand and its seed, so a number printed with a fault leads back to the same run, given
 * the same skill and watch.
 */
using System.Diagnostics;
using Game;
using Playtest;

/// <summary>Whole runs by players who know the game: who wins, what the battles cost, and what stands out.</summary>
internal static class BalanceBenchmark
{
    /// <summary>What was met less often says nothing yet.</summary>
    private const int Enough = 30;

    /// <summary>So many standard deviations from the others.</summary>
    private const double Striking = 2.5;

    /// <summary>
    /// Counts for each end of the sorted list: up to 24 names are printed in full, while 30 become
    /// the first 12, dots and the last 12.
    /// </summary>
    private const int Listed = 12;

    /// <returns>Whether all runs ended without a fault.</returns>
    public static bool Run(int count, int first, Skill skill, int watch)
    {
        var hands = Hand.ReadAll(Path.Combine(AppContext.BaseDirectory, "content"));
        var time = Stopwatch.StartNew();
        var runs = new SkilledRun[count];
        // Each pass writes only its own slot, so no lock is needed, and slot i stays run first +
        // i, which the fault lines rely on.
        Parallel.For(0, count, RunSoak.Cores, i =>
        {
            using var player = new SkilledPlayer(hands[(first + i) % hands.Count], skill, Mix(first + i), watch);
            runs[i] = player.Play();
        });
        Console.WriteLine($"{count} runs from {first}, best of {skill.Lines}, watch {watch}: {Won(runs)} won, in {time.Elapsed.TotalSeconds:0} s");
        foreach (var pupil in runs.GroupBy(static run => run.Hand.Pupil))
            Console.WriteLine($"{pupil.Key,-7} {Won(pupil)}: {string.Join(", ", pupil.GroupBy(static run => run.Hand.Name).Select(static hand => $"{hand.Key} {Won(hand)}"))}");
        PrintBattles(runs);
        PrintStriking("relics", runs, static run => run.Relics);
        PrintStriking("wards", runs, static run => run.Wards);
        PrintStriking("answers", runs, static run => run.Answers);
        var faults = runs.SelectMany((run, i) => run.Faults.Select(fault => $"Run {first + i}: {fault}")).ToList();
        foreach (var fault in faults) Console.WriteLine(fault);
        return faults.Count == 0;
    }

    /// <summary>Seeds that follow one another would give related chances.</summary>
    private static int Mix(int seed)
    {
        // The products wrap around at 32 bits, and the shifts carry high bits down into the low
        // ones, so seeds that differ in one bit come to differ in many.
        var x = (uint)seed * 0x9E3779B9u;
        x ^= x >> 16;
        x *= 0x85EBCA6B;
        x ^= x >> 13;
        x *= 0xC2B2AE35;
        x ^= x >> 16;
        // Clears the top bit, so that the seed is never negative.
        return (int)(x & int.MaxValue);
    }

    private static string Won(IEnumerable<SkilledRun> runs) => $"{100 * runs.Average(static run => run.IsWon ? 1 : 0):0.0} %";

    private static void PrintBattles(SkilledRun[] runs)
    {
        Console.WriteLine("act  battle                    fought  turns  wards a shot  HP lost   lost");
        foreach (var kind in runs.SelectMany(static run => run.Battles).GroupBy(static battle => (battle.Act, Kind: KindOf(battle.Group))).OrderBy(static kind => (kind.Key.Act, kind.Min(static battle => battle.Group))))
        {
            Print(kind.Key.Act, kind.Key.Kind, kind);
            foreach (var foes in kind.GroupBy(static battle => battle.Foes).OrderBy(static foes => foes.Key)) Print(kind.Key.Act, "  " + foes.Key, foes);
        }
    }

    /// <summary>Turns are those of battles that were won.</summary>
    private static void Print(int act, string name, IEnumerable<FoughtBattle> battles)
    {
        var (fought, won) = (battles.ToList(), battles.Where(static battle => battle.IsWon).ToList());
        // Average throws on an empty sequence, so battles without a single win show 0 turns; a
        // battle of 0 turns is divided by 1.
        Console.WriteLine($"{act + 1,3}  {name,-24} {fought.Count,7} {won.Select(static battle => battle.Turns).DefaultIfEmpty().Average(),6:0.0} {fought.Average(static battle => (double)battle.Wards / Math.Max(battle.Turns, 1)),13:0.0}"
            + $" {100 * fought.Average(static battle => battle.LostHp),6:0} % {100 * fought.Average(static battle => battle.IsWon ? 0 : 1),5:0.0} %");
    }

    private static string KindOf(eEnemyGroup group) => group switch
    {
        eEnemyGroup.Boss => "lords",
        eEnemyGroup.Elite => "champions",
        _ => "ordinary",
    };

    /// <summary>Compares runs that had something with all that had come as far.</summary>
    private static void PrintStriking(string what, SkilledRun[] runs, Func<SkilledRun, IEnumerable<string>> had)
    {
        var asFar = runs.Where(run => had(run).Any()).ToList();
        if (asFar.Count == 0) return;
        var usual = asFar.Average(static run => run.IsWon ? 1 : 0);
        // Distance is measured in standard deviations of a share over count runs. With 50 % usual,
        // 100 runs give a deviation of 0.05, so 65 % won is 3 away and listed, while 60 % is 2
        // away and not. Distinct counts a run once for a thing it had twice, and 1e-9 keeps the
        // divisor above zero when all or none were won.
        var striking = from thing in asFar.SelectMany(run => had(run).Distinct().Select(name => (Name: name, run.IsWon))).GroupBy(static pair => pair.Name)
                       let count = thing.Count()
                       let won = thing.Average(static pair => pair.IsWon ? 1 : 0)
                       let distance = (won - usual) / Math.Sqrt(usual * (1 - usual) / count + 1e-9)
                       where count >= Enough && Math.Abs(distance) > Striking
                       orderby distance descending
                       select $"{thing.Key} {100 * won:0} % of {count}";
        var all = striking.ToList();
        Console.WriteLine($"{what} that stand out, where {100 * usual:0} % are usual: {string.Join(", ", all.Count <= 2 * Listed ? all : [.. all[..Listed], "...", .. all[^Listed..]])}");
    }
}
