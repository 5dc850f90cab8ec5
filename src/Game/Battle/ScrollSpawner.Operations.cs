namespace Game;

// What effects, statuses, relics and abilities do to the cards and the field.
public sealed partial class ScrollSpawner
{
    public List<SpawnableItem> spawnedGhosts { get; } = [];

    /// <summary>The water band; its height is the share of the field that it fills.</summary>
    public SceneObject? waterZone { get; init; }

    // Cooldowns and upgrades

    /// <summary>Brings the first cooling cards sooner.</summary>
    public void DecreaseRandomWaitingCooldown(int count, int amount) => throw new NotImplementedException();

    /// <summary>Lets the first waiting wards that have a cooldown wait longer.</summary>
    public void IncreaseWaitingCooldownPriority(int count, int amount) => throw new NotImplementedException();
    public void DecreaseCooldownForRandomSpawnedScrolls(int count, int amount) => throw new NotImplementedException();
    public void DecreaseCooldownForAllSpawnedScrolls(int amount) => throw new NotImplementedException();

    public void UpgradeRandomSpawnedScrolls(int count) => throw new NotImplementedException();

    // Scrolls that are no cards of the satchel

    public Steps SpawnRandomScrollsFromIDs(int count, int[] ids) => throw new NotImplementedException();
    public Steps SpawnCopiesOfPlayerDeckScrolls(int count) => throw new NotImplementedException();
    public void SpawnRandomGhosts(int count) => throw new NotImplementedException();

    // Removal

    /// <summary>Lets the water rise to a share of the field.</summary>
    public void FillWater(float value) => throw new NotImplementedException();
}
