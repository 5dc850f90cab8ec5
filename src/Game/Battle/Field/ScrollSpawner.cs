namespace Game;

/// <summary>Brings the cards of the satchel onto the field, turn by turn. This file: cards, turns and cooldowns.</summary>
public sealed partial class ScrollSpawner : Component
{
    private const int respawnCount = 5;

    /// <summary>In the first turn nothing has been played yet; relics care.</summary>
    private bool isInitialPhase = true;

    /// <summary>The wards of the turn are coming, and shadows have announced them.</summary>
    private bool isTurnBeginning;

    /// <summary>How many wards fewer come each turn: for what ails the player, and for relics.</summary>
    private int spawnDebuff, relicRespawnPenalty;

    /// <summary>Items made so far. Later ones lie above earlier ones.</summary>
    private int totalSpawnCount;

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

    public required SpawnZone spawnZone { get; init; }
    public Fog? Fog { get; init; }

    public int firstSpawnCount { get; set; } = 9;

    /// <summary>Cards that wait, in their order.</summary>
    public List<SpawnObjectInfo> WaitingSpawnList { get; } = [];

    /// <summary>Cards whose item lies on the field, in order of arrival.</summary>
    public List<SpawnObjectInfo> SpawnedList { get; } = [];
    public IEnumerable<Scroll> WardsOnField => SpawnedList.Select(static card => card.CurrentItem).OfType<Scroll>().Where(static ward => !ward.IsCollected);

    /// <summary>Nothing lies on the field that a shot could meet.</summary>
    public bool IsBare => SpawnedList.Count == 0 && !spawnedEnemyObs.Exists(static item => item.collider2d.Exists) && !Object.GetInChildren<SupportPotion>().Exists;

    public SpawnableItem? LastSpawnedItem { get; set; }

    /// <summary>A new list of the waiting cards that are ready.</summary>
    public List<SpawnObjectInfo> GetSpawnableList() => WaitingSpawnList.FindAll(static card => !card.IsWaitingCooldown);

    /// <summary>Makes a waiting card of every entry of a satchel, and shuffles them.</summary>
    public void Setup(IReadOnlyList<DeckData> deck)
    {
        foreach (var record in deck) WaitingSpawnList.Add(new(record));
        WaitingSpawnList.Shuffle();
    }

    /// <summary>The same for things that are in no satchel, with so many copies of each.</summary>
    public void Setup(Dictionary<SpawnableSO, int> things) =>
        Setup([.. things.SelectMany(static thing => Enumerable.Range(0, Math.Max(0, thing.Value)).Select(_ => new DeckData(thing.Key, 0)))]);

    /// <summary>Shows that wards are about to come.</summary>
    /// <param name="satchel">Where they come from.</param>
    public void Announce(bool isFirst, Vector2 satchel) =>
        WardShadows.Gather(Math.Min(CountOfTurn(isFirst), GetSpawnableList().Count), satchel, spawnZone.Places);

    public void NewTurnStartEvent(bool isFirst)
    {
        foreach (var card in WaitingSpawnList) card.ResetTemporaryUpgrade();

        isTurnBeginning = true;
        RequestSpawn(CountOfTurn(isFirst));
        isTurnBeginning = false;

        foreach (var card in WaitingSpawnList) card.DecreaseCooldown();
        NotifyDeckStateChanged();
        CountCurses();
    }

    public void EndInitialPhase() => isInitialPhase = false;

    /// <summary>How many wards fewer come each turn, beside what relics take.</summary>
    public void SetRespawnDebuff(int debuff) => spawnDebuff = debuff;

    public void SetRelicRespawnReduction(int value) => relicRespawnPenalty = value;

    /// <summary>Brings up to so many ready cards onto the field. One that finds no room counts, and waits on.</summary>
    public void RequestSpawn(int requestCount)
    {
        var ready = GetSpawnableList();
        if (isTurnBeginning || ready.Count > 0) AudioController.PlaySound(AudioController.Sounds.deckSpawn, 0.5f); // each turn is heard, also one that brings nothing
        if (ready.Count == 0)
        {
            Log.Warning("스폰 가능한 덱이 없습니다.");
            return;
        }
        for (var i = 0; i < Math.Min(requestCount, ready.Count); i++) TrySpawnOne(ready[i]);
        NotifyDeckStateChanged();
    }

    /// <summary>Makes and places the item of a card; none when there is no room, or when the battle is decided.</summary>
    public SpawnableItem? Spawn(SpawnObjectInfo info)
    {
        if (BattleSystem.instance.Alive() is { IsDecided: true }) return null;
        var definition = info.deckData.SO;
        if (definition.GetObject() is not { } template) return null;
        var made = template();
        made.Name = definition.DisplayName;
        made.Active = false;
        Object.Add(made);
        var item = LastSpawnedItem = made.Get<SpawnableItem>()!;
        if (item is Scroll scroll) scroll.Setup(info);
        else item.Setup(info.deckData);
        if (!FindValidLocation(definition, item)) return null;
        item.SetSortingGroup(totalSpawnCount++);
        if (item is Scroll or SupportPotion) return item;
        spawnedEnemyObs.Add(item);
        item.OnDissolved += () => spawnedEnemyObs.Remove(item);
        return item;
    }

    /// <summary>The card's item has gone: the card waits again.</summary>
    public void CompletedRemoveScroll(SpawnObjectInfo info)
    {
        info.CurrentItem = null;
        SpawnedList.Remove(info);
        info.ResetCoolDown();
        if (!info.HasLeftRun && !WaitingSpawnList.Contains(info)) WaitingSpawnList.Add(info);
    }

    /// <summary>Drops the cards of a ward that has left the run, copies too. What lies on the field stays until it is taken.</summary>
    public void RemoveFromSpawnLists(DeckData deckData)
    {
        foreach (var card in WaitingSpawnList.Concat(SpawnedList))
            if (card.deckData == deckData || card.originalDeckData == deckData) card.HasLeftRun = true;
        WaitingSpawnList.RemoveAll(static card => card.HasLeftRun);
        NotifyDeckStateChanged();
    }

    public void ResetAllTemporaryBattleStats()
    {
        foreach (var card in WaitingSpawnList) card.ResetBattleTemporaryStats();
        foreach (var card in SpawnedList) card.ResetBattleTemporaryStats();
        NotifyDeckStateChanged();
    }

    public void NotifyDeckStateChanged() => OnDeckStateChangedHandler?.Invoke();

    protected override void OnCreate() => instance = this;

    /// <summary>How many wards a turn begins with, as long as so many are ready.</summary>
    private int CountOfTurn(bool isFirst)
    {
        var count = (isFirst ? firstSpawnCount : respawnCount) + (BattleSystem.instance.Alive()?.Player.RelicMgr.GetBonusSpawnCount() ?? 0);
        if (isFirst) count = GameDataManager.instance.Run.Watch.StartSpawnDeck(count);
        return count - spawnDebuff - relicRespawnPenalty;
    }

    private void TrySpawnOne(SpawnObjectInfo card)
    {
        if (Spawn(card) is not { } item) return;
        card.CurrentItem = item;
        item.OnDissolved += () => CompletedRemoveScroll(card);
        WaitingSpawnList.Remove(card);
        SpawnedList.Add(card);
        var shared = Session.Current.State<Shared>();
        shared.ScrollSpawned?.Invoke(isInitialPhase);
        shared.AllScrollSpawned?.Invoke(isInitialPhase);
    }

    private void CountCurses()
    {
        var quests = GameDataManager.instance.Saves.Run.expQuestData;
        quests.curseCount = Math.Max(quests.curseCount, SpawnedList.Count(static card => card.deckData.SO.Rarity == eObjectRarity.Curses));
    }

    private sealed class Shared
    {
        public ScrollSpawner? Instance;
        public Action<bool>? ScrollSpawned;
        public Action<bool>? AllScrollSpawned;
    }
}
