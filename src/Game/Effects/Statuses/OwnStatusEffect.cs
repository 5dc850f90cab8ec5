namespace Game;

/// <summary>Gives its user a status. An enemy that copies the ward gets it in the player's place.</summary>
public abstract class OwnStatusEffect : BuffEffect
{
    protected virtual int Amount => value;

    /// <summary>The time before the next effect of the ward.</summary>
    protected virtual Wait Pause => Wait.Seconds(delay);

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        Grant(user.StatusMgr, Amount);
        user.PlayPositiveAnim(this);
        yield return Pause;
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        if (AmountForEnemy(fold) is { } amount) Grant(enemy.StatusMgr, amount);
        yield return Pause;
    }

    protected abstract void Grant(EntityStatusManager statuses, int amount);

    /// <summary>Nothing where the status means nothing to an enemy.</summary>
    protected virtual int? AmountForEnemy(float fold) => Fold(Amount, fold);
}
