namespace Game;

public enum eCollectionSource { DirectProjectileHit, Explosion, SplitProjectileHit }

/// <summary>Gathers the wards that a shot or an explosion touches.</summary>
public class CollectTrigger : Component
{
    public eCollectionSource CollectionType { get; init; }

    /// <summary>The shot as it was at the last collection.</summary>
    public DragProjSnapshot? DragProjectileSnapshot { get; private set; }
    public Entity? Owner { get; private set; }

    public void Setup(DragProjSnapshot snapshot) => throw new NotImplementedException();

    /// <summary>True when a ward was collected.</summary>
    public virtual bool OnHit(Collider collision) => throw new NotImplementedException();
}
