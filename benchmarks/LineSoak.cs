using Playtest;

/// <summary>How often the line of an aim tells the truth, for every pupil.</summary>
internal static class LineSoak
{
    private const int Battles = 50, Shots = 10;

    public static void Run()
    {
        foreach (var pupil in RandomBattle.Pupils)
            foreach (var obstacles in (int[])[0, 2, 5])
            {
                var worst = new List<float>[Battles];
                Parallel.For(0, Battles, RunSoak.Cores, seed => worst[seed] = LineTrial.Run(pupil, obstacles, Shots, seed));
                float[] all = [.. worst.SelectMany(static w => w).Order()];
                Console.WriteLine($"{pupil}, {obstacles} obstacles: {all.Length} aims, half within {all[all.Length / 2]:0.0000}, {all.Count(static d => d > 0.05f)} off by more than 0.05, {all.Count(static d => d > 0.5f)} by more than 0.5");
            }
    }
}
