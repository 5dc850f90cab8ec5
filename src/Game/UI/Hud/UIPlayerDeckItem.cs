namespace Game;

/// <summary>A collected ward in the tray, and the orb that flies there.</summary>
public sealed class UIPlayerDeckItem : Component
{
    public required Template orbObject { get; init; }

    /// <summary>The entry's own picture; hidden until the orb has arrived.</summary>
    public required SceneObject orb { get; init; }
    public required Image playerDeckBgOutlineImg { get; init; }
    public required Image playerDeckBgImg { get; init; }
    public required Image playerDeckLineImg { get; init; }
    public required Image playerDeckIconImg { get; init; }
    public required Label comboVyn { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    /// <summary>Shown when a ward is used, one for each rarity.</summary>
    public Template[] useDeckFx { get; init; } = [];

    /// <summary>The orb on its way from the field.</summary>
    public OrbObject? OrbInstance { get; private set; }

    /// <summary>The entry stands for a run of wards of one rarity.</summary>
    public bool IsComboOrb => throw new NotImplementedException();

    public void SetPlayerDeck(DeckData deckData, ScrollVisualSO visualSO, List<Description>? descListData, IComboEffect? comboEffect) => throw new NotImplementedException();
    public void SetComboValueText(int comboValue) => throw new NotImplementedException();
    public void UsePlayerDeck() => throw new NotImplementedException();
    public void DeSpawn(float time) => throw new NotImplementedException();
}
