namespace Game;

/// <summary>Several projectiles, each after the hits of the one before.</summary>
public sealed class SequentialShootPattern : SingleShootPattern
{
    public override Steps Execute(Player owner, AttackEffect effect, int shotCount)
    {
        for (var i = 0; i < shotCount; i++) yield return owner.Start(SingleShoot(owner, effect, effect.PassThroughStrategy));
    }
}
