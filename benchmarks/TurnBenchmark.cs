using Playtest;

/// <summary>How long one watches between two shots, at every speed of the game: with five wards against two foes.</summary>
internal static class TurnBenchmark
{
    private static readonly float[] limits = [15, 8.5f, 6];

    public static bool Run()
    {
        var isWell = true;
        foreach (var (speed, limit) in limits.Index())
        {
            var turns = RandomBattle.Pupils.AsParallel().AsOrdered().Select(pupil => TurnTrial.Run(pupil, speed, wards: 5, turns: 20)).ToArray();
            var mean = turns.SelectMany(static t => t).Average();
            Console.WriteLine($"×{speed + 1}: {mean:0.0} s from the release to the next aim, at most {limit:0.0} "
                + $"({string.Join(", ", RandomBattle.Pupils.Zip(turns, static (pupil, t) => $"{pupil} {t.Average():0.0}"))})");
            isWell &= mean <= limit;
        }
        return isWell;
    }
}
