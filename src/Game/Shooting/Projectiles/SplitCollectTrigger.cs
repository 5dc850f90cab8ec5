/*
 * Ends the split projectile above it once the base trigger accepts a ward, unless its player owner
 * has the relic EnhanceSplitProjectileEffect.
 */
namespace Game;

/// <summary>Takes a single ward for a split shot.</summary>
public sealed class SplitCollectTrigger : CollectTrigger
{
    public override bool OnHit(Collider collision)
    {
        if (!base.OnHit(collision)) return false;
        if (Owner is not Player { RelicMgr: { } relics } || !relics.HasRelic<EnhanceSplitProjectileEffect>())
            Object.GetInParents<SplitProjectile>()?.DestroyAfterFrame();
        return true;
    }
}
