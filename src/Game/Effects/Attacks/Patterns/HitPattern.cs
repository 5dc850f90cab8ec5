namespace Game;

/// <summary>Makes the hits of an attack out of the arrival of its projectile, and says when they are over.</summary>
public abstract class HitPattern
{
    public Action? OnCompleteHit { get; set; }
    public Action<Entity>? OnPlayExtraHitFX { get; set; }
    public Action? OnPlayHitSound { get; set; }

    /// <summary>Hits one target.</summary>
    public virtual void Hit(Entity performer, Entity target, int damage, int hitCount) { }

    /// <summary>Hits a target, and others at random until there were enough.</summary>
    public virtual void Hit(Entity performer, Entity target, int targetCount, int damage, int hitCount, List<BuffEffect> buffs) { }

    /// <summary>Hits all of these.</summary>
    public virtual void Hit(Entity performer, List<Enemy> targets, int damage, int hitCount) { }

    /// <summary>Hits one target several times, a tenth of a second apart, as long as it lives.</summary>
    protected static Steps SequenceHit(Entity performer, Entity target, int damage, int hitCount, Action<int>? onHit, Action? onComplete) => throw new NotImplementedException();

    protected static void ApplyBuffs(Entity performer, Entity target, List<BuffEffect>? buffs) => throw new NotImplementedException();
}
