namespace Game;

/// <summary>Shows a list of wards, and lets the player choose from it.</summary>
public sealed class UIDeckListPanel : Component
{
    public DeckListMode CurrentMode { get; private set; }

    public void OpenPanelSingle(List<DeckData> deckList, DeckListMode mode, string btnText, Action<DeckData>? onConfirm) => throw new NotImplementedException();
    public void OpenPanelMultiForUpgrade(List<DeckData> deckList, int maxSelect, Action<List<DeckData>>? onConfirm) => throw new NotImplementedException();
    public void ClosePanel() => throw new NotImplementedException();

    /// <summary>Lets the player leave without a choice.</summary>
    public void ActiveCancelButton() => throw new NotImplementedException();
    public void RefreshDeckCount() => throw new NotImplementedException();
}

public enum DeckListMode { Remove, Select, ViewOnly, Upgrade, UpgradeAll, Reroll, Relic, CloneDeck }
