namespace Game;

/// <summary>The satchel: the wards that the player owns in this run, in the order in which they came.</summary>
public sealed class PlayerDeck
{
    private readonly List<DeckData> deckList = [];

    public IReadOnlyList<DeckData> DeckList => deckList;

    /// <summary>Adds a copy of a ward; one with an id is a saved ward coming back.</summary>
    public DeckData AddDeck(SpawnableSO so, int level, string? instanceId = null)
    {
        var added = new DeckData(so, level, instanceId);
        deckList.Add(added);
        return added;
    }

    public bool RemoveDeck(DeckData deckData)
    {
        if (deckList.Remove(deckData)) return true;
        Log.Warning($"덱 제거 실패: {deckData.SO.DisplayName}을(를) 찾을 수 없습니다.");
        return false;
    }

    public List<DeckData> GetScrollDecks() => deckList.FindAll(deck => deck.SO is ScrollSO);
    public List<DeckData> GetUpgradeableDecks() => deckList.FindAll(deck => deck.CanUpgrade);
    public List<DeckData> GetRemovableScrollDecks() => deckList.FindAll(deck => deck.SO is ScrollSO { IsRemovable: true });

    /// <summary>What can leave the satchel for nothing in return. The last ward stays: there has to be something to shoot at.</summary>
    public List<DeckData> GetSpareScrollDecks() => deckList.Count > 1 ? GetRemovableScrollDecks() : [];

    public List<DeckData> GetDecksExcludeCertianRarity(eObjectRarity rarity) => deckList.FindAll(deck => deck.SO.Rarity != rarity);

    /// <summary>The wards with this very definition. Every ward has one of its own.</summary>
    public List<DeckData> GetDecksOfType(SpawnableSO so) => deckList.FindAll(deck => deck.SO == so);
    public int CountOf(SpawnableSO so) => GetDecksOfType(so).Count;

    public void Clear() => deckList.Clear();
}
