namespace Game;

/// <summary>Hits whom the projectile hit, then others at random.</summary>
public sealed class RandomTargetDelayHit : HitPattern
{
    public override void Hit(Entity performer, Entity target, int targetCount, int damage, int hitCount, List<BuffEffect> buffs) => throw new NotImplementedException();
}
