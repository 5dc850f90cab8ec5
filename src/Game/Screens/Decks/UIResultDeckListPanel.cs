namespace Game;

/// <summary>Shows what has become of the satchel: gained, sharpened, changed and removed wards, and relics.</summary>
public sealed class UIResultDeckListPanel : Component
{
    /// <summary>Wards gained, one after another.</summary>
    public void ShowInstant(bool isUpgrade, List<DeckData> resultDecks, Action? onComplete) => throw new NotImplementedException();

    /// <summary>What a relic gave, with a button at the end.</summary>
    public void ShowSpecialSequence(List<DeckData> resultDecks, Action? onComplete) => throw new NotImplementedException();
    public void PlayUpgrade(List<DeckData> upgradedDecks, Action? onComplete) => throw new NotImplementedException();
    public void SetupForUpgradeResult(List<DeckData> resultDecks, Action? onConfirm) => throw new NotImplementedException();
    public void PlayUpgradeAll(List<DeckData> upgradedDecks, Action? onComplete) => throw new NotImplementedException();
    public void SetupForRemoveResult(DeckData removedDeck, Action onConfirm) => throw new NotImplementedException();
    public void PlayMultipleRemoveResult(List<DeckData> removedDecks, Action? onComplete) => throw new NotImplementedException();
    public void SetupForTransformResult(int slotIndex, DeckData beforeDeck, DeckData afterDeck, Action? onComplete, float stepDelay) => throw new NotImplementedException();
    public void PlayRelicAcquisition(RelicSO relicSO, Action? onComplete, float scale) => throw new NotImplementedException();
    public void Hide() => throw new NotImplementedException();
    public void HideAllRemoveSlots() => throw new NotImplementedException();
    public void DeactiveRemoveSlotItem() => throw new NotImplementedException();
}
