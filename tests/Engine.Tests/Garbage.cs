namespace Engine.Tests;

/// <summary>Counts what an action leaves to the garbage collector.</summary>
internal static class Garbage
{
    /// <summary>
    /// The bytes of the cleanest of a few rounds. What an action makes anew each time stands in every round; what the runtime makes once, when
    /// it compiles a busy method again, only in one.
    /// </summary>
    public static long Of(Action action)
    {
        var least = long.MaxValue;
        for (var round = 0; round < 5; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
