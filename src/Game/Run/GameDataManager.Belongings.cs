namespace Game;

/// <summary>What the player has in this run: wards, relics, coins. The record is kept in step; saving it is up to the caller.</summary>
public sealed partial class GameDataManager
{
    /// <summary>Whoever owns it pays nothing more once coins are spent.</summary>
    private const int MisersCandle = 21015;

    public PlayerDeck PlayerDeck { get; private set; } = new();

    /// <summary>The ward that is being used right now.</summary>
    public DeckData? CurrentlyExecutingDeck { get; set; }

    public List<RelicSO> OwnedRelics { get; private set; } = [];

    /// <summary>Relics that this run has offered already.</summary>
    public List<RelicSO> PresentedRelics { get; private set; } = [];

    /// <summary>How often the shop has taken a ward away.</summary>
    public int RemoveUseCount
    {
        get => stageProgressData.removeUseCount;
        set => stageProgressData.removeUseCount = value;
    }

    public void IncreaseRemoveUseCount() => RemoveUseCount++;

    /// <summary>Fills the satchel from a run's record. Wards that the game no longer has are gone from both.</summary>
    public void SetLoadDeckData(int slot)
    {
        PlayerDeck = new PlayerDeck();
        _stageProgressDataList[slot].playerDecks.RemoveAll(saved =>
        {
            if (GetScrollByID(saved.id) is not { } scroll) return true;
            PlayerDeck.AddDeck(scroll, saved.upgradeLevel, saved.instanceId);
            return false;
        });
        SaveStageProgressData();
    }

    /// <summary>Writes the satchel into the run's record.</summary>
    public void SetSaveDeckData()
    {
        stageProgressData.playerDecks = [.. PlayerDeck.DeckList.Select(Saved)];
        foreach (var deck in PlayerDeck.DeckList) slotsaveData.SaveCollectionByDeckId(deck.SO.ID);
    }

    public DeckData AddDeck(ScrollSO scroll, int upgradeLevel)
    {
        var added = PlayerDeck.AddDeck(scroll, upgradeLevel);
        stageProgressData.playerDecks.Add(Saved(added));
        slotsaveData.SaveCollectionByDeckId(scroll.ID);
        return added;
    }

    /// <summary>Takes a ward out of the satchel, but not out of the record: outside battles <see cref="SetSaveDeckData"/> has to follow.</summary>
    public void RemoveDeck(DeckData deckData)
    {
        if (PlayerDeck.RemoveDeck(deckData)) ClearPermanentDataForDeck(deckData);
    }

    public void ClearPermanentDataForDeck(DeckData deckData) => slotsaveData.immortalShieldStackDic.Remove(deckData.InstanceId);

    /// <summary>Adds to what a ward's shield has gathered over all its uses.</summary>
    public void AddImmortalShield(string instanceId, int stack) => slotsaveData.immortalShieldStackDic[instanceId] = GetImmortalShieldStack(instanceId) + stack;

    /// <summary>A record that somebody has edited gives no more than any run could.</summary>
    public int GetImmortalShieldStack(string instanceId) => Math.Clamp(slotsaveData.immortalShieldStackDic.GetValueOrDefault(instanceId), 0, 9999);

    /// <summary>Takes the relics from a run's record. Relics that the game no longer has are gone from both.</summary>
    public void SetLoadRelicData(int slot)
    {
        OwnedRelics = [];
        _stageProgressDataList[slot].ownedRelicIDs.RemoveAll(id =>
        {
            if (FindRelic(id) is not { } relic) return true;
            OwnedRelics.Add(relic);
            return false;
        });
    }

    public void SetSaveRelicData()
    {
        stageProgressData.ownedRelicIDs = [.. OwnedRelics.Select(relic => relic.ID)];
        foreach (var relic in OwnedRelics) slotsaveData.SaveCollectionByRelicId(relic.ID);
    }

    public void SetLoadPresentedRelics(int slot) => PresentedRelics = [.. _stageProgressDataList[slot].presentedRelicIDs.Select(FindRelic).OfType<RelicSO>()];

    public void SetSavePresentedRelics()
    {
        if (PresentedRelics.Count == 0) SetLoadPresentedRelics(GameSlot);
        stageProgressData.presentedRelicIDs = [.. PresentedRelics.Select(relic => relic.ID)];
    }

    public void AddRelic(RelicSO relic)
    {
        if (OwnedRelics.Contains(relic)) return;
        OwnedRelics.Add(relic);
        stageProgressData.ownedRelicIDs.Add(relic.ID);
        slotsaveData.SaveCollectionByRelicId(relic.ID);
    }

    public void RemoveRelic(RelicSO relic)
    {
        OwnedRelics.Remove(relic);
        stageProgressData.ownedRelicIDs.Remove(relic.ID);
    }

    /// <summary>Adds coins, and counts them for the quests.</summary>
    public void AddGold(int amount)
    {
        if (amount == 0) return;
        stageProgressData.gold += amount;
        InfoUIEventDispatcher.NotifyGoldChanged();
        stageProgressData.expQuestData.getGold += amount;
        Log.Info($"얻은 골드 : {amount} / 보너스 + 얻은 골드:{amount} / 총 골드 : {stageProgressData.gold}");
    }

    /// <summary>What a battle's coins become with the player's relics. Adds nothing.</summary>
    public int GoldRelicBuff(int amount, RelicManager relicManager)
    {
        var raised = Rounding.RoundEven((relicManager.GetGoldBonusRate() + 1) * amount);
        Log.Info($"25% 추가 유물 계산 : 기존 골드 : {amount} / 보너스 + 얻은 골드:{raised} / 총 골드 : {stageProgressData.gold}");
        return raised;
    }

    /// <summary>Pays, or answers false and changes nothing.</summary>
    public bool TrySpendGold(int amount)
    {
        if (stageProgressData.gold < amount) return false;
        stageProgressData.gold -= amount;
        InfoUIEventDispatcher.NotifyGoldChanged();
        if (OwnedRelics.Exists(relic => relic.ID == MisersCandle)) stageProgressData.isSpiritIncenseBurnerUsed = true;
        return true;
    }

    /// <summary>Coins for those who try the game out; no quest counts them.</summary>
    public void Cheat_AddGold(int amount)
    {
        if (!Session.Current.Platform.IsDevelopment) return;
        stageProgressData.gold += amount;
        Log.Info($"[치트] 골드 {amount} 추가됨. 현재 골드: {stageProgressData.gold}");
        InfoUIEventDispatcher.NotifyGoldChanged();
    }

    public void ResetScrollRareRate() => stageProgressData.scrollRareBonusRate = 0;

    private RelicSO? FindRelic(int id) => Catalogue.Relics.Find(relic => relic.ID == id);

    private static SaveDeckData Saved(DeckData deck) => new(deck.InstanceId, deck.SO.ID, deck.UpgradeLevel);
}
