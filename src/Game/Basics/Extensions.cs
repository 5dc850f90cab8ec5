namespace Game;

public static class Extensions
{
    /// <summary>Shuffles in place, without touching the draws that decide the game.</summary>
    public static void Shuffle<T>(this IList<T> list) => Rng.Lists.Shuffle(list);

    /// <summary>The same steps, but they break off before the first one at which the condition no longer holds.</summary>
    public static Steps While(this Steps steps, Func<bool> condition)
    {
        using (steps)
            while (condition() && steps.MoveNext()) yield return steps.Current;
    }

    /// <summary>Calls all listeners; whoever fails does not keep the others from hearing it.</summary>
    public static void TellAll(this Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Log.Guard(listener);
    }
}
