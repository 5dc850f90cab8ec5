namespace Game;

/// <summary>What the player carries through a run: wards and relics.</summary>
public sealed class Satchel(Catalogue catalogue, Saves saves)
{
    /// <summary>Whose things these are. They stay here when the run is over, for those who look back on it.</summary>
    private StageProgressData? run;

    public PlayerDeck Wards { get; private set; } = new();
    public List<RelicSO> Relics { get; private set; } = [];

    /// <summary>Relics that this run has offered already.</summary>
    public List<RelicSO> OfferedRelics { get; private set; } = [];

    /// <summary>The ward that is being used right now.</summary>
    public DeckData? WardInUse { get; set; }

    /// <summary>Packs what a pupil sets out with.</summary>
    public void Pack(PlayerCharacterSO pupil)
    {
        run = saves.Run;
        Wards = new PlayerDeck();
        foreach (var ward in pupil.GetStartDeckList()) Wards.AddDeck(ward, 0);
        Relics = pupil.StartRelicSO is { } relic ? [relic] : [];
        OfferedRelics = [];
    }

    /// <summary>Takes out of the run's record what was in the satchel. Wards and relics that the game no longer has are gone.</summary>
    public void Unpack()
    {
        run = saves.Run;
        Wards = new PlayerDeck();
        foreach (var (id, ward, level) in run.playerDecks)
            if (catalogue.FindWard(ward) is { } known) Wards.AddDeck(known, level, id);
        Relics = FindRelics(run.ownedRelicIDs);
        OfferedRelics = FindRelics(run.presentedRelicIDs);
    }

    /// <summary>Notes in the run's record what is in the satchel, and in the slot's what the player has held.</summary>
    public void Note()
    {
        if (run is null || run != saves.Runs.GetValueOrDefault(saves.Selected)) return;
        run.playerDecks = [.. Wards.DeckList.Select(ward => new SaveDeckData(ward.InstanceId, ward.SO.ID, ward.UpgradeLevel))];
        run.ownedRelicIDs = [.. Relics.Select(relic => relic.ID)];
        run.presentedRelicIDs = [.. OfferedRelics.Select(relic => relic.ID)];
        foreach (var ward in run.playerDecks) saves.Slot.SaveCollectionByDeckId(ward.id);
        foreach (var relic in run.ownedRelicIDs) saves.Slot.SaveCollectionByRelicId(relic);
    }

    public DeckData Add(ScrollSO ward, int upgradeLevel = 0)
    {
        var added = Wards.AddDeck(ward, upgradeLevel);
        Note();
        InfoUIEventDispatcher.NotifyWardsChanged();
        return added;
    }

    /// <summary>Takes a ward out for good, with all that its shield has gathered.</summary>
    public void Remove(DeckData ward)
    {
        if (!Wards.RemoveDeck(ward)) return;
        saves.Slot.immortalShieldStackDic.Remove(ward.InstanceId);
        Note();
        InfoUIEventDispatcher.NotifyWardsChanged();
    }

    public void Add(RelicSO relic)
    {
        if (Relics.Contains(relic)) return;
        Relics.Add(relic);
        Note();
    }

    public void Remove(RelicSO relic)
    {
        Relics.Remove(relic);
        Note();
    }

    private List<RelicSO> FindRelics(List<int> ids) => [.. ids.Select(id => catalogue.Relics.Find(relic => relic.ID == id)).OfType<RelicSO>()];
}
