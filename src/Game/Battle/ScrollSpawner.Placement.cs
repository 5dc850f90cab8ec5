namespace Game;

// Finds a free place for every new item.
public sealed partial class ScrollSpawner
{
    /// <summary>Tries for each item before it is given up.</summary>
    public int maxAttempts { get; init; } = 50;

    /// <summary>The physics layers that keep a place from being free.</summary>
    public int layerMask { get; init; } = Layers.Mask(Layers.Spawnable);

    /// <summary>Fits the field to the view again.</summary>
    public void SetZone() => throw new NotImplementedException();

    /// <summary>Puts an item on a free place; destroys it when there is none.</summary>
    public bool FindValidLocation(SpawnableSO so, SpawnableItem item) => throw new NotImplementedException();
}
