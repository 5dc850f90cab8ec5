namespace Game;

public enum eCollectionSource { DirectProjectileHit, Explosion, SplitProjectileHit }

/// <summary>Gathers the wards that a shot or an explosion touches.</summary>
public class CollectTrigger : Component
{
    /// <summary>Tied wards that the shot has only brushed. Its line has promised that they are hard: so they hold until it strikes them or the line is over.</summary>
    private readonly Queue<Collider> loosened = [];

    public eCollectionSource CollectionType { get; init; }

    /// <summary>The shot as it was at the last collection.</summary>
    public DragProjSnapshot? DragProjectileSnapshot { get; private set; }
    public Entity? Owner { get; private set; }

    private BaseWeaponBehavior? Weapon => (Owner as Player)?.WeaponBehavior;

    /// <summary>Splinters, drops and a ball that falls are on no line.</summary>
    private bool IsOnLine => CollectionType == eCollectionSource.DirectProjectileHit && DragProjectileSnapshot?.DragProjectile is { IsFalling: false };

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
        if (DragProjectileSnapshot.DragProjectile.Exists) DragProjectileSnapshot = DragProjectileSnapshot.DragProjectile.CloneSnapshot();
        scroll.HitEvent(DragProjectileSnapshot, CollectionType);
        Owner?.ScrollCollector?.Collect(scroll);
        return true;
    }

    /// <summary>The line is over: what the shot has loosened comes along. Some of it may end the shot once more.</summary>
    public void TakeLoosened()
    {
        while (loosened.TryDequeue(out var ward))
            if (ward.IsRunning) OnHit(ward);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.CollectableItem) return;
        if (other.IsTrigger || !IsOnLine)
        {
            OnHit(other);
            return;
        }
        loosened.Enqueue(other);
        other.Object.Get<Scroll>()?.Loosen();
    }

    protected override void OnDestroy() => Weapon?.UnregisterCollectTrigger(this);
}
