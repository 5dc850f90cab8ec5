/*
 * Draws one waiting ward in the open list and reports the pointer to the manager above it. The
 * manager keeps its entries in a pool and calls Setup again on the same entry for whichever card
 * now has that place, so DeckData can change during an entry's life.
 */
namespace Game;

/// <summary>A ward that waits for its way back to the field.</summary>
public sealed class UIWaitingSpawnDeck : Component
{
    public required Image bgImg { get; init; }
    public required Image lineImg { get; init; }
    public required Image deckImg { get; init; }
    public required Label cooldownTxt { get; init; }
    public required SceneObject cooldownCorner { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    public DeckData DeckData { get; private set; } = null!;

    /// <summary>
    /// Found through the parents at each use, so an entry works only below the manager's object.
    /// </summary>
    private UIWaitingSpawnDeckManager Manager => Object.GetInParents<UIWaitingSpawnDeckManager>()!;

    public void Setup(DeckData deckData, int currentCooldown)
    {
        DeckData = deckData;
        descHandler.SetDescAction(Explain);
        // At 0 the corner is hidden and its text emptied; a cooldown of 2 shows the corner with
        // "2" in it.
        cooldownCorner.Active = currentCooldown > 0;
        cooldownTxt.Text = currentCooldown > 0 ? currentCooldown.ToString() : "";
        var scroll = (ScrollSO)deckData.SO;
        if (scroll.VisualSO is { } look) look.Show(scroll, deckData.IsUpgraded, bgImg, deckImg, lineImg);
        else Log.Warning($"등급({scroll.Rarity}) 없음");
    }

    protected override void OnPointerEnter(PointerEvent e) => Manager.ShowHover(this);

    protected override void OnPointerExit(PointerEvent e)
    {
        Manager.HideHoverIfHoveringOn(this);
        GameDataManager.instance.DescManager.DestroyCheck(descHandler);
    }

    /// <summary>The tooltip explains more, in the place of what the pointer has shown.</summary>
    private void Explain()
    {
        Manager.HideHoverIfHoveringOn(this);
        GameDataManager.instance.DescManager.OpenDescriptionPopup(
            descHandler, Manager.hoverPanel, [new(DeckData.SO.NameAt(DeckData.UpgradeLevel), DeckData.SO.GetDynamicEffectDesc(DeckData))]);
    }
}
