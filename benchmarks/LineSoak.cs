using Game;
using Playtest;

/// <summary>How often the line of an aim tells the truth, for every pupil against every foe.</summary>
internal static class LineSoak
{
    private const int Turns = 100;

    /// <summary>A contact this near its promised place is right: nobody sees the difference.</summary>
    private const float Near = 0.05f;

    /// <summary>The share of shots that may leave their line, against any foe and with any pupil.</summary>
    private const float Limit = 0.02f;

    /// <returns>Whether players can rely on it.</returns>
    public static bool Run()
    {
        List<EnemySO> foes;
        using (new PlayedGame(static () => { })) foes = GameDataManager.instance.Catalogue.Enemies;
        var trials = (from foe in foes from pupil in RandomBattle.Pupils select (Foe: foe.CodeName, Pupil: pupil)).ToArray();
        var shots = new List<float>[trials.Length];
        Parallel.For(0, trials.Length, RunSoak.Cores, i => shots[i] = LineTrial.Run(trials[i].Pupil, trials[i].Foe, Turns, seed: i));
        return Print(trials.Zip(shots).GroupBy(static t => t.First.Pupil, static t => t.Second)) & Print(trials.Zip(shots).GroupBy(static t => t.First.Foe, static t => t.Second));
    }

    /// <summary>The worst come first, and the others would only be more of the same.</summary>
    private static bool Print(IEnumerable<IGrouping<string, List<float>>> groups)
    {
        var lies = groups.Select(static group => (Who: group.Key, Share: (float)group.SelectMany(static shots => shots).Average(static off => off > Near ? 1 : 0))).OrderByDescending(static lie => lie.Share).ToArray();
        foreach (var (who, share) in lies.Take(4)) Console.WriteLine($"{who}: {share:0.0 %} of the shots left their line, at most {Limit:0.0 %}");
        return lies[0].Share <= Limit;
    }
}
