namespace Game;

/// <summary>Several projectiles, each after the hits of the one before.</summary>
public sealed class SequentialShootPattern : SingleShootPattern
{
    public override Steps Execute(Player owner, AttackEffect effect, int damage, int shotCount) => throw new NotImplementedException();

    public IPassThroughPattern CheckPassThrough(AttackEffect effect) => throw new NotImplementedException();
}
