using Game;
using Playtest;

/// <summary>Whether players can rely on the numbers that the foes announce.</summary>
internal static class IntentSoak
{
    private const int Turns = 10;

    /// <summary>
    /// Lets every foe fight alone on the first and the last watch, then as many encounters of chance, and prints whatever differed from its
    /// icon. A sentence on the screen has to announce each of these lines.
    /// </summary>
    public static void Run(int encounters, int first)
    {
        List<EnemySO> foes;
        using (new PlayedGame(static () => { })) foes = GameDataManager.instance.Catalogue.Enemies;
        Print("alone", 2 * foes.Count, i => IntentTrial.Run(foes[i / 2].CodeName, watch: i % 2 * 20, Turns, first + i));
        Print("together", encounters, i => IntentTrial.RunTogether(Turns, first + i));
    }

    private static void Print(string kind, int trials, Func<int, List<Surprise>> trial)
    {
        var surprises = new List<Surprise>[trials];
        Parallel.For(0, trials, i => surprises[i] = trial(i));
        Console.WriteLine($"{kind}: {trials * Turns} turns");
        foreach (var alike in surprises.SelectMany(static s => s).GroupBy(static s => (s.Foe, s.Plan)).OrderBy(static g => g.Key))
            Console.WriteLine($"  {alike.Key.Foe}, {alike.Key.Plan}: {string.Join(", ", alike.Select(static s => $"{s.Announced} > {s.Dealt}").Distinct().Take(8))}");
    }
}
