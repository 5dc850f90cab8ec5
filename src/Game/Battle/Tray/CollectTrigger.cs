namespace Game;

public enum eCollectionSource { DirectProjectileHit, Explosion, SplitProjectileHit }

/// <summary>Gathers the wards that a shot or an explosion touches.</summary>
public class CollectTrigger : Component
{
    public eCollectionSource CollectionType { get; init; }

    /// <summary>The shot as it was at the last collection.</summary>
    public DragProjSnapshot? DragProjectileSnapshot { get; private set; }
    public Entity? Owner { get; private set; }

    private BaseWeaponBehavior? Weapon => (Owner as Player)?.WeaponBehavior;

    public void Setup(DragProjSnapshot snapshot)
    {
        DragProjectileSnapshot = snapshot;
        Owner = snapshot.Owner;
        Weapon?.RegisterCollectTrigger(this);
    }

    /// <summary>True when a ward was collected.</summary>
    public virtual bool OnHit(Collider collision)
    {
        if (DragProjectileSnapshot is null || collision.Object.Get<Scroll>() is not { IsCollected: false } scroll) return false;
        if (Owner?.BaseStageManager is { TurnState: eTurnState.Lost }) return false; // the shot flies on without its pupil
        if (DragProjectileSnapshot.DragProjectile.Exists) DragProjectileSnapshot = DragProjectileSnapshot.DragProjectile.CloneSnapshot();
        scroll.HitEvent(DragProjectileSnapshot, CollectionType);
        Owner?.ScrollCollector?.Collect(scroll);
        return true;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.CollectableItem) return;
        if (!other.IsTrigger && DragProjectileSnapshot?.DragProjectile is { IsOnLine: true } shot) shot.Loosen(other);
        else OnHit(other);
    }

    protected override void OnDestroy() => Weapon?.UnregisterCollectTrigger(this);
}
