namespace Game;

public enum eCollectionSource { DirectProjectileHit, Explosion, SplitProjectileHit }

/// <summary>Gathers the wards that a shot or an explosion touches.</summary>
public class CollectTrigger : Component
{
    public eCollectionSource CollectionType { get; init; }

    public Entity? Owner { get; private set; }

    /// <summary>True when a ward was collected.</summary>
    public virtual bool OnHit(Collider collision) => throw new NotImplementedException();
}
