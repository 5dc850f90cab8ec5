namespace Game;

/// <summary>Hits whom the projectile hit.</summary>
public sealed class SingleHit : HitPattern
{
    public override void Hit(Entity performer, Entity target, int damage, int hitCount)
    {
        Run(performer, SequenceHit(performer, target, damage, hitCount, index =>
        {
            if (index > 0) OnPlayExtraHitFX?.Invoke(target);
            OnPlayHitSound?.Invoke();
        }));
    }
}
