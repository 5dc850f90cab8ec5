namespace Game;

/// <summary>One projectile.</summary>
public class SingleShootPattern : IShootPattern
{
    public virtual Steps Execute(Player owner, AttackEffect effect, int damage, int shotCount) => throw new NotImplementedException();

    public Steps SingleShoot(Player owner, AttackEffect effect, IPassThroughPattern passThrough) => throw new NotImplementedException();
}
