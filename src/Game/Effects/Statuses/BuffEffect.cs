namespace Game;

/// <summary>Gives somebody a status.</summary>
public abstract class BuffEffect : BaseDeckEffect
{
    /// <summary>Whom an attack has just hit, when the status comes with an attack.</summary>
    protected Entity? target;

    public void SetTarget(Entity? target) => this.target = target;

    /// <summary>The gesture and the waiting of a use.</summary>
    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}

/// <summary>Who gets a status. When an enemy uses the ward, its enemy is the player.</summary>
public enum TargetType { SingleEnemy, AllEnemies, Player }

public enum eUpgradeStatus { None, Upgrade }
