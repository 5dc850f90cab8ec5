using Playtest;

/// <summary>What one hit costs, with everything that follows from it.</summary>
internal static class HitBenchmark
{
    public static void Run()
    {
        var (microseconds, bytes) = HitTrial.Run();
        Console.WriteLine($"hit with 20 statuses and the plans of 4 enemies: {microseconds:0.0} µs, {bytes} bytes");
    }
}
