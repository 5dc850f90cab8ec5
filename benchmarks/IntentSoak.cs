using Game;
using Playtest;

/// <summary>Whether players can rely on the numbers that the foes announce.</summary>
internal static class IntentSoak
{
    private const int Turns = 10;

    /// <summary>
    /// Lets every foe fight alone on the first and the last watch, then as many encounters of chance, and prints whatever differed from its
    /// icon, with a seed that shows it. A sentence on the screen has to announce each of these lines.
    /// </summary>
    public static void Run(int encounters, int first)
    {
        List<EnemySO> foes;
        using (new PlayedGame(static () => { })) foes = GameDataManager.instance.Catalogue.Enemies;
        Print("alone", 2 * foes.Count, first, seed => IntentTrial.Run(foes[(seed - first) / 2].CodeName, watch: (seed - first) % 2 * 20, Turns, seed));
        Print("together", encounters, first, seed => IntentTrial.RunTogether(Turns, seed));
    }

    private static void Print(string kind, int trials, int first, Func<int, List<Surprise>> trial)
    {
        var surprises = new List<Surprise>[trials];
        Parallel.For(0, trials, i => surprises[i] = trial(first + i));
        Console.WriteLine($"{kind}: {trials * Turns} turns");
        var all = surprises.SelectMany((found, i) => found.Select(surprise => (Surprise: surprise, Seed: first + i)));
        foreach (var alike in all.GroupBy(static s => (s.Surprise.Foe, s.Surprise.Plan)).OrderBy(static g => g.Key))
        {
            var examples = alike.Select(static s => $"{s.Surprise.Announced} > {s.Surprise.Dealt}").Distinct().Take(8);
            Console.WriteLine($"  {alike.Key.Foe}, {alike.Key.Plan}: {string.Join(", ", examples)} (seed {alike.First().Seed})");
        }
    }
}
