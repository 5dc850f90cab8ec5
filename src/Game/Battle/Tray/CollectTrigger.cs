namespace Game;

public enum eCollectionSource { DirectProjectileHit, Explosion, SplitProjectileHit }

/// <summary>Gathers the wards that a shot or an explosion touches.</summary>
public class CollectTrigger : Component
{
    /// <summary>Tied wards beside which the shot has flown. They hold until it strikes them or ends: its line has promised that they are hard.</summary>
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

    /// <summary>The shot is over: what it has loosened comes along. Some of it may end the shot once more.</summary>
    public void TakeLoosened()
    {
        while (loosened.TryDequeue(out var ward))
            if (ward.IsRunning) OnHit(ward);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.CollectableItem) return;
        if (!other.IsTrigger && IsOnLine) loosened.Enqueue(other);
        else OnHit(other);
    }

    protected override void OnSolidEnter(Contact contact) => OnTriggerEnter(contact.Other);

    protected override void OnDestroy() => Weapon?.UnregisterCollectTrigger(this);
}
