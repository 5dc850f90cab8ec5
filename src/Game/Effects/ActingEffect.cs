namespace Game;

/// <summary>An effect that does something at once when its ward is used.</summary>
public abstract class ActingEffect : BaseDeckEffect
{
    /// <summary>Means nothing to an enemy that copies the ward.</summary>
    protected virtual bool IsForPlayer => false;

    /// <summary>The time before the next effect of the ward.</summary>
    protected virtual Wait Pause => Wait.Seconds(delay);

    public override Steps Execute(WardUse use) => IsForPlayer && !use.User.IsPlayer ? base.Execute(use) : ActAndPause(use);

    protected abstract void Act(WardUse use);

    private Steps ActAndPause(WardUse use)
    {
        Act(use);
        yield return Pause;
    }
}
