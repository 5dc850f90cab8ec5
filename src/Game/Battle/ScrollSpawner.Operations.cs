namespace Game;

// What effects, statuses, relics and abilities do to the cards and the field.
public sealed partial class ScrollSpawner
{
    public SpawnableSO[] obstaclesSOs { get; init; } = [];
    public List<SpawnableItem> spawnedGhosts { get; } = [];

    /// <summary>The water band; its height is the share of the field that it fills.</summary>
    public SceneObject? waterZone { get; init; }
    public SceneObject? waterEff { get; init; }
    public SceneObject? waterSparkleEff { get; init; }
    public AudioClip? waterSnd { get; init; }
    public AudioClip? waterSparkleSnd { get; init; }

    // Cooldowns and upgrades

    /// <summary>Brings the first cooling cards sooner.</summary>
    public void DecreaseRandomWaitingCooldown(int count, int amount) => throw new NotImplementedException();

    /// <summary>Lets the first waiting wards that have a cooldown wait longer.</summary>
    public void IncreaseWaitingCooldownPriority(int count, int amount) => throw new NotImplementedException();
    public void DecreaseCooldownForRandomSpawnedScrolls(int count, int amount) => throw new NotImplementedException();
    public void DecreaseCooldownForAllSpawnedScrolls(int amount) => throw new NotImplementedException();

    /// <summary>Changes the cooldown of waiting cards that were used before and carry such an effect.</summary>
    public void ModifyCooldownForEffect<T>(int amount) where T : BaseDeckEffect => throw new NotImplementedException();
    public void UpgradeRandomSpawnedScrolls(int count) => throw new NotImplementedException();

    // Scrolls that are no cards of the satchel

    /// <summary>Brings random wards of these types, or of any.</summary>
    public Steps SpawnRandomScrollsByType(int count, eDeckType[]? types) => throw new NotImplementedException();
    public Steps SpawnRandomScrollsFromIDs(int count, int[] ids) => throw new NotImplementedException();
    public Steps SpawnCopiesOfPlayerDeckScrolls(int count) => throw new NotImplementedException();
    public Steps SpawnSpecificScroll(ScrollSO? targetScroll, int count) => throw new NotImplementedException();
    public void SpawnRandomGhosts(int count) => throw new NotImplementedException();

    // Removal

    /// <summary>Removes random wards; gives back those that act on removal.</summary>
    public List<DeckData> RemoveSpawnedScrolls(int count) => throw new NotImplementedException();

    /// <summary>Removes random wards and obstacles, or all when <paramref name="count"/> is negative; gives back the wards that act on removal.</summary>
    public List<DeckData> RemoveSpawnedObjects(int count, bool includeGhosts = true) => throw new NotImplementedException();

    /// <summary>Lets the water rise to a share of the field.</summary>
    public void FillWater(float value) => throw new NotImplementedException();
}
