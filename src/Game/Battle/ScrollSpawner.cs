namespace Game;

/// <summary>Brings the cards of the satchel onto the field, turn by turn. This file: cards, turns and cooldowns.</summary>
public sealed partial class ScrollSpawner : Component
{
    /// <summary>The last spawner that was made; it may have gone.</summary>
    public static ScrollSpawner? instance
    {
        get => Session.Current.State<Shared>().Instance;
        private set => Session.Current.State<Shared>().Instance = value;
    }

    /// <summary>An item came from the waiting cards; true in the first turn.</summary>
    public static event Action<bool>? OnScrollSpawned
    {
        add => Session.Current.State<Shared>().ScrollSpawned += value;
        remove => Session.Current.State<Shared>().ScrollSpawned -= value;
    }

    /// <summary>An item came from the waiting cards or from elsewhere; true in the first turn.</summary>
    public static event Action<bool>? OnAllScrollSpawned
    {
        add => Session.Current.State<Shared>().AllScrollSpawned += value;
        remove => Session.Current.State<Shared>().AllScrollSpawned -= value;
    }

    /// <summary>Cards have come, gone, or changed their cooldown.</summary>
    public event Action? OnDeckStateChangedHandler;

    public SpawnZone spawnZone { get; init; } = null!;
    public Fog? Fog { get; init; }
    public UIScrollVisual? scrollVisual { get; init; }

    public int firstSpawnCount { get; init; } = 8;
    public int respawnCount { get; init; } = 5;

    /// <summary>Cards that wait, in their order.</summary>
    public List<SpawnObjectInfo> WaitingSpawnList { get; } = [];

    /// <summary>Cards whose item lies on the field, in order of arrival.</summary>
    public List<SpawnObjectInfo> SpawnedList { get; } = [];

    /// <summary>Obstructions that abilities laid on the field.</summary>
    public List<SpawnableItem> spawnedEnemyObs { get; } = [];

    public SpawnableItem? LastSpawnedItem { get; set; }

    /// <summary>A new list of the waiting cards that are ready.</summary>
    public List<SpawnObjectInfo> GetSpawnableList() => throw new NotImplementedException();
    public ScrollVisualSO? GetVisualSO(eObjectRarity rarity) => throw new NotImplementedException();

    /// <summary>Makes a waiting card of every entry of a satchel, and shuffles them.</summary>
    public void Setup(IReadOnlyList<DeckData> deck) => throw new NotImplementedException();
    public void NewTurnStartEvent(bool isFirst) => throw new NotImplementedException();
    public void EndInitialPhase() => throw new NotImplementedException();

    /// <summary>How many wards fewer come each turn, beside what relics take.</summary>
    public void SetRespawnDebuff(int debuff) => throw new NotImplementedException();
    public void SetRelicRespawnReduction(int value) => throw new NotImplementedException();

    /// <summary>Brings up to so many ready cards onto the field.</summary>
    public void RequestSpawn(int requestCount) => throw new NotImplementedException();

    /// <summary>Makes and places the item of a card; none when there is no room.</summary>
    public SpawnableItem? Spawn(SpawnObjectInfo info, Action? triggerAction = null) => throw new NotImplementedException();

    /// <summary>The card's item has gone: the card waits again.</summary>
    public void CompletedRemoveScroll(SpawnObjectInfo info) => throw new NotImplementedException();

    /// <summary>Drops the cards of a ward that has left the run.</summary>
    public void RemoveFromSpawnLists(DeckData deckData) => throw new NotImplementedException();
    public void ResetAllTemporaryBattleStats() => throw new NotImplementedException();
    public void NotifyDeckStateChanged() => OnDeckStateChangedHandler?.Invoke();

    private sealed class Shared
    {
        public ScrollSpawner? Instance;
        public Action<bool>? ScrollSpawned;
        public Action<bool>? AllScrollSpawned;
    }
}
