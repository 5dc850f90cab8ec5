namespace Game;

public static class Extensions
{
    /// <summary>Shuffles in place, without touching the draws that decide the game.</summary>
    public static void Shuffle<T>(this IList<T> list) => Rng.Lists.Shuffle(list);

    /// <summary>Calls all listeners; whoever fails does not keep the others from hearing it.</summary>
    public static void TellAll(this Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Log.Guard(listener);
    }
}
