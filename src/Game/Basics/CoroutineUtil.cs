namespace Game;

public static class CoroutineUtil
{
    /// <summary>The same steps, but they break off before the first one at which the condition no longer holds.</summary>
    public static Steps While(this Steps steps, Func<bool> condition)
    {
        using (steps)
            while (condition() && steps.MoveNext()) yield return steps.Current;
    }
}
