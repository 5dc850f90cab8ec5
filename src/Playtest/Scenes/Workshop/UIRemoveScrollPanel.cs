namespace Playtest;

/// <summary>The earlier way to part with a ward: one card of the list is chosen, and burns where everybody sees it.</summary>
internal sealed class UIRemoveScrollPanel : CardListPanel
{
    /// <summary>Every card ever made. The first ones show the wards of the list.</summary>
    private readonly List<UIDeckItemSlot> scrollSlotPool = [];
    private Action? onScrollRemoved;

    public required Button confirmRemoveBtn { get; init; }

    /// <summary>Lets one card be chosen.</summary>
    public required ToggleGroup toggleGroup { get; init; }

    /// <summary>Where the chosen ward burns.</summary>
    public required SceneObject selectedItemParent { get; init; }

    public static UIRemoveScrollPanel Make()
    {
        var (group, cards, choice) = (new CanvasGroup(), WardList.Cards(), new ToggleGroup { MayBeAllOff = true });
        var cancel = WordButton.Quiet("CommonUI/RemovePanel_Select_Btn_Cancel", UIRect.At(0, 0, 340, 100));
        var remove = WordButton.Red("CommonUI/RemovePanel_Select_Btn_Remove", UIRect.At(0, 0, 340, 100));
        var panel = new UIRemoveScrollPanel
        {
            panel = WardList.Panel(group, cards, WardList.Choices(cancel, remove)), canvasGroup = group, panelRect = cards.Object.Parent!.Rect!, scrollRect = cards,
            cancelBtn = cancel, confirmRemoveBtn = remove, toggleGroup = choice, selectedItemParent = new("Chosen") { Rect = new() },
        };
        _ = new SceneObject("Removal") { Rect = UIRect.Fill(), Components = [choice, panel], Children = [panel.panel, panel.selectedItemParent] };
        return panel;
    }

    /// <summary>Lists all wards that may be removed.</summary>
    /// <param name="onRemoved">Hears when one of them has left the satchel; nothing when the player leaves without a choice.</param>
    public void OpenRemoveScrollPanel(Action? onRemoved)
    {
        onScrollRemoved = onRemoved;
        toggleGroup.SwitchAllOff();
        var wards = GameDataManager.instance.Satchel.Wards.GetRemovableScrollDecks();
        while (scrollSlotPool.Count < wards.Count) scrollSlotPool.Add(CreateAndStoreSlot());
        for (var i = 0; i < scrollSlotPool.Count; i++)
        {
            scrollSlotPool[i].Object.Parent!.Active = i < wards.Count;
            if (i < wards.Count) scrollSlotPool[i].Setup(wards[i], DeckListMode.Remove);
        }
        Show(eListUIType.Deck, scrollSlotPool.Take(wards.Count));
        Focus.SetSelectDeckListButton(confirmRemoveBtn);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        confirmRemoveBtn.Clicked = RemoveSelectedScroll;
    }

    private UIDeckItemSlot CreateAndStoreSlot()
    {
        var card = scrollRect.Content.Object.Add(WardList.Entry()).GetInChildren<UIDeckItemSlot>()!;
        card.Toggle.Group = toggleGroup;
        card.HasUpgradeHint = true;
        return card;
    }

    private void RemoveSelectedScroll()
    {
        if (scrollSlotPool.Find(static card => card.Toggle.IsOn)?.GetDeckData() is not { } ward) return;
        GameDataManager.instance.Satchel.Remove(ward);
        ClosePanel();
        Burn(ward);
        onScrollRemoved?.Invoke();
    }

    private void Burn(DeckData ward)
    {
        const float BurnTime = 1, ShrinkTime = 2;
        var slip = RemoveDeckSlotItem.Make(ward);
        selectedItemParent.Add(slip.Object);
        slip.Burn(BurnTime);
        slip.Object.ScaleYTo(0, ShrinkTime).Ease(Ease.InBack).OnComplete(() => slip.Object.Destroy());
    }
}
