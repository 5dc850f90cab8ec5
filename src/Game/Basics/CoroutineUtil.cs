namespace Game;

/// <summary>Waiting with an end. Nothing in the game waits like this yet.</summary>
public static class CoroutineUtil
{
    /// <summary>Waits for a condition, for some seconds of real time at most, and says whether it holds then.</summary>
    public static Steps WaitUntilOrTimeout(Func<bool> condition, float timeout, Action<bool>? done)
    {
        for (var timer = 0f; !condition() && timer < timeout; timer += Time.RealDelta) yield return Wait.Frame;
        done?.Invoke(condition());
    }
}
