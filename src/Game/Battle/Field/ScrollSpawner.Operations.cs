namespace Game;

// What effects, statuses, relics and abilities do to the cards and the field.
public sealed partial class ScrollSpawner
{
    /// <summary>Obstacles that nobody made: ghosts and the like.</summary>
    public List<SpawnableItem> spawnedGhosts { get; } = [];

    /// <summary>Whatever lies on the field without being a ward.</summary>
    public List<SpawnableItem> spawnedEnemyObs { get; } = [];

    // Cooldowns and upgrades

    /// <summary>Brings the first cooling cards sooner.</summary>
    public void DecreaseRandomWaitingCooldown(int count, int amount) =>
        ChangeCooldowns(WaitingSpawnList.Where(static card => card.IsWaitingCooldown).Take(count), -amount);

    /// <summary>Lets the first waiting wards that have a cooldown wait longer.</summary>
    public void IncreaseWaitingCooldownPriority(int count, int amount) =>
        ChangeCooldowns(WaitingSpawnList.Where(static card => card.deckData.SO is ScrollSO { Cooldown: > 0 }).Take(count), amount);

    /// <summary>Changes the cooldown of waiting cards that were used before and carry such an effect.</summary>
    public void ModifyCooldownForEffect<T>(int amount) where T : BaseDeckEffect =>
        ChangeCooldowns(WaitingSpawnList.Where(static card => card.IsUsedAtLeastOnce && card.deckData.SO is ScrollSO scroll
            && Array.Exists(scroll.GetEffectsByLevel(card.deckData.UpgradeLevel), static effect => effect is T)), amount);

    public void DecreaseCooldownForRandomSpawnedScrolls(int count, int amount)
    {
        var cards = Rng.InRandomOrder(CoolingOnField());
        foreach (var card in cards.Take(count)) ChangeBattleCooldown(card, amount);
        if (cards.Count > 0) NotifyDeckStateChanged();
    }

    public void DecreaseCooldownForAllSpawnedScrolls(int amount)
    {
        foreach (var card in CoolingOnField()) ChangeBattleCooldown(card, amount);
        NotifyDeckStateChanged();
    }

    public void UpgradeRandomSpawnedScrolls(int count)
    {
        var cards = Rng.InRandomOrder(SpawnedList.Where(static card => card.CurrentItem.Exists && card.deckData.SO.CanUpgrade(card.EffectiveUpgradeLevel)));
        if (cards.Count == 0) Log.Info("강화할 수 있는 부적이 없습니다.");
        else AudioController.PlaySound(AudioController.Sounds.deckUpgrade, 0.5f);
        foreach (var card in cards.Take(count))
        {
            card.AddTemporaryUpgrade();
            (card.CurrentItem as Scroll)?.UpdateStatsAndVisuals(card);
        }
    }

    /// <summary>Lets the basic wards on the field give more shield when they are used next.</summary>
    public void AmplifyBasicShields(int shield)
    {
        foreach (var ward in WardsOnField.Where(static ward => ward.ScrollSO.Rarity == eObjectRarity.Basic)) ward.Strengthen(0, shield);
        NotifyDeckStateChanged();
    }

    /// <summary>Turns random wards into strong basic ones, until they have been used.</summary>
    public void TurnIntoBasics(int count, int amplification)
    {
        Scroll[] wards = [.. Rng.InRandomOrder(WardsOnField).Take(count)];
        if (wards.Length == 0) return;
        foreach (var ward in wards)
        {
            var card = ward.ScrollInfo;
            card.SetTemporaryDeckData(new(Rng.Pick(GameDataManager.instance.Catalogue.WardsOf(ScrollPool.Basic)), 0));
            ward.Setup(card);
            ward.SetTransform(ward.Object.Position, ward.Object.Rotation, card.deckData.SO.GetRandomScale());
            foreach (var other in WardsOnField) other.scrollRangeAmplifier?.Renew(ward);
            ward.Strengthen(amplification, amplification);
            ward.ScaleMoxa(GameDataManager.instance.Run.Watch.DeckScale(), isSudden: true);
        }
        AudioController.PlaySound(AudioController.Sounds.deckSpawn, 0.5f);
        NotifyDeckStateChanged();
    }

    // Wards that are no cards of the satchel

    /// <summary>Brings random wards of these types, or of any.</summary>
    public void SpawnRandomScrollsByType(int count, params eDeckType[] types) =>
        SpawnRandom(count, AllScrolls().FindAll(scroll => types is [] || types.Contains(scroll.DeckType)),
            $"스폰할 수 있는 타입의 부적이 없습니다. 요청 타입: {string.Join(", ", types)}");

    public void SpawnRandomBasicScrolls(int count) => SpawnRandom(count, GameDataManager.instance.Catalogue.WardsOf(ScrollPool.Basic), "There are no basic wards.");

    /// <summary>Brings random wards of the satchel once more. They share the records of the cards.</summary>
    public void SpawnCopiesOfPlayerDeckScrolls(int count)
    {
        var deck = GameDataManager.instance.Satchel.Wards.DeckList;
        if (deck.Count == 0) Log.Warning("복사할 수 있는 보유 부적이 없습니다.");
        AudioController.PlaySound(AudioController.Sounds.deckSpawn, 0.5f);
        for (var i = 0; i < count && deck.Count > 0; i++) SpawnExtra(Rng.Pick(deck));
    }

    public void SpawnSpecificScroll(ScrollSO targetScroll, int count)
    {
        AudioController.PlaySound(AudioController.Sounds.deckSpawn, 0.5f);
        for (var i = 0; i < count; i++) SpawnExtra(new(targetScroll, 0));
    }

    public void SpawnRandomGhosts(int count)
    {
        var obstacles = GameDataManager.instance.Catalogue.Obstacles;
        if (count > 0) AudioController.PlaySound(AudioController.Sounds.ghostIn, 0.5f);
        for (var i = 0; i < count && obstacles.Count > 0; i++)
        {
            if (Spawn(new(new(Rng.Pick(obstacles), 0))) is not { } ghost) continue;
            spawnedGhosts.Add(ghost);
            ghost.OnDissolved += () => spawnedGhosts.Remove(ghost);
        }
    }

    // Removal

    /// <summary>Removes random wards; gives back those that act on removal.</summary>
    public List<DeckData> RemoveSpawnedScrolls(int count) => RemoveSpawnedObjects(count, includeGhosts: false);

    /// <summary>Removes random wards and obstacles, or all when <paramref name="count"/> is negative; gives back the wards that act on removal.</summary>
    public List<DeckData> RemoveSpawnedObjects(int count, bool includeGhosts = true)
    {
        List<DeckData> acting = [];
        List<object> candidates = [.. SpawnedList, .. includeGhosts ? spawnedGhosts : []];
        if (count >= 0) candidates = [.. Rng.InRandomOrder(candidates).Take(count)];
        foreach (var candidate in candidates)
        {
            if (candidate is SpawnObjectInfo card) RemoveCard(card, acting);
            else Remove((SpawnableItem)candidate);
        }
        NotifyDeckStateChanged();
        return acting;
    }

    /// <summary>Takes everything from the field, also what foes and relics have left there.</summary>
    public void Clear()
    {
        foreach (var item in Object.GetAllInChildren<SpawnableItem>())
            if (item.collider2d is not { Enabled: false }) Remove(item);
    }

    /// <summary>Keeps the card of a ward that has left the field from waiting, until somebody gives it back.</summary>
    public void Withhold(SpawnObjectInfo card)
    {
        WaitingSpawnList.Remove(card);
        NotifyDeckStateChanged();
    }

    public void GiveBack(IEnumerable<SpawnObjectInfo> cards)
    {
        WaitingSpawnList.AddRange(cards);
        NotifyDeckStateChanged();
    }

    /// <summary>Removes the wards of these cards; gives back those that act on removal.</summary>
    public List<DeckData> RemoveCards(IEnumerable<SpawnObjectInfo> cards)
    {
        List<DeckData> acting = [];
        foreach (var card in cards.ToArray()) RemoveCard(card, acting);
        NotifyDeckStateChanged();
        return acting;
    }

    /// <summary>Takes a card's item from the field. From now on even an extra ward waits like a card.</summary>
    private void RemoveCard(SpawnObjectInfo card, List<DeckData> acting)
    {
        if (card.CurrentItem is not { } item) return;
        Remove(item);
        if (card.originalDeckData is { SO: ScrollSO { TriggerOnRemoval: true } } ward) acting.Add(ward); // whatever it had become on the field
        CompletedRemoveScroll(card);
    }

    private static void Remove(SpawnableItem item)
    {
        item.SetSelfDestroy(true);
        item.DissolveAnim();
    }

    private static void ChangeBattleCooldown(SpawnObjectInfo card, int reduction)
    {
        card.AddBattleCooldownReduction(reduction);
        Pools.Show(reduction > 0 ? WardSigns.Sooner : WardSigns.Later, card.CurrentItem!.Object.Position, 1);
    }

    private void ChangeCooldowns(IEnumerable<SpawnObjectInfo> cards, int amount)
    {
        var hasChanged = false;
        foreach (var card in cards)
        {
            card.CurrentCooldown += amount;
            hasChanged = true;
        }
        if (hasChanged) NotifyDeckStateChanged();
    }

    private IEnumerable<SpawnObjectInfo> CoolingOnField() =>
        SpawnedList.Where(static card => card is { CurrentItem.Exists: true, MaxCooldown: > 0, deckData.SO: ScrollSO });

    private static List<ScrollSO> AllScrolls() => [.. GameDataManager.instance.Finds.Wards, .. GameDataManager.instance.Catalogue.WardsOf(ScrollPool.Basic)];

    private void SpawnRandom(int count, List<ScrollSO> pool, string complaint)
    {
        if (pool.Count == 0) Log.Warning(complaint);
        AudioController.PlaySound(AudioController.Sounds.deckSpawn, 0.5f);
        for (var i = 0; i < count && pool.Count > 0; i++) SpawnExtra(new(Rng.Pick(pool), 0));
    }

    /// <summary>Puts a ward on the field that is gone for good once it leaves.</summary>
    private void SpawnExtra(DeckData ward)
    {
        var card = new SpawnObjectInfo(ward);
        if (Spawn(card) is not { } item) return;
        card.CurrentItem = item;
        SpawnedList.Add(card);
        Session.Current.State<Shared>().AllScrollSpawned?.Invoke(isInitialPhase);
        item.OnDissolved += () => SpawnedList.Remove(card);
    }
}
