namespace Game;

/// <summary>Gives somebody a status.</summary>
public abstract class BuffEffect : BaseDeckEffect
{
    /// <summary>Whom an attack has just hit, when the status comes with an attack.</summary>
    protected Entity? target { get; private set; }

    /// <summary>Gives the status to whoever was hit. Nobody waits for it.</summary>
    public void Give(Entity user, Entity target, float fold = 1)
    {
        this.target = target;
        user.Start(user is Player player ? Execute(player, null) : Execute((Enemy)user, null, fold));
        this.target = null;
    }

    /// <summary>The gesture and the pause after the status was given.</summary>
    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        user.PlayPositiveAnim(this);
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        yield return Wait.Seconds(delay);
    }

    /// <summary>Who gets what the player gives.</summary>
    protected IEnumerable<Entity> RecipientsOf(Player user, TargetType type) => type switch
    {
        TargetType.Player => [user],
        TargetType.AllEnemies => EnemiesOf(user),
        _ => target is not null ? [target] : EnemiesOf(user).Take(1),
    };

    /// <summary>Who gets what an enemy gives with the player's ward.</summary>
    protected static Entity RecipientOf(Enemy enemy, TargetType type) => type == TargetType.Player ? enemy : enemy.BattleSystem!.Player;
}

/// <summary>Who gets a status. When an enemy uses the ward, its enemy is the player.</summary>
public enum TargetType { SingleEnemy, AllEnemies, Player }

public enum eUpgradeStatus { None, Upgrade }
