namespace Game;

/// <summary>Several projectiles, each after the hits of the one before.</summary>
public sealed class SequentialShootPattern : SingleShootPattern
{
    public override Steps Execute(Player owner, AttackEffect effect)
    {
        for (var i = 0; i < effect.StrikeCount && owner.CanAct; i++) yield return owner.Start(SingleShoot(owner, effect));
    }
}
