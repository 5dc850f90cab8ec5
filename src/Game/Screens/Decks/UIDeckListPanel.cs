namespace Game;

/// <summary>Shows a list of wards, and lets the player choose from it. Whoever opens one has a panel of their own.</summary>
public sealed class UIDeckListPanel : CardListPanel
{
    /// <summary>Every card ever made. The first ones show the wards of the list, in its order.</summary>
    private readonly List<UIDeckItemSlot> scrollSlotPool = [];

    /// <summary>The ticked cards, oldest first.</summary>
    private readonly List<UIDeckItemSlot> selectedSlotList = [];
    private int maxSelectCount = 1;
    private string question = "";
    private Action<List<DeckData>>? onConfirm;

    public required UIConfirmPopup confirmPopup { get; init; }
    public required Button selectedBtn { get; init; }
    public required Label selectedButtonText { get; init; }
    public required Label cancelButtonText { get; init; }

    /// <summary>How many wards the player owns; there as long as nothing is to be chosen.</summary>
    public required Label deckCountTxt { get; init; }

    /// <summary>How many upgrades are left.</summary>
    public required SceneObject upgradeCountPanel { get; init; }
    public required Label upgradeCountText { get; init; }

    /// <summary>Lies in the bar: beside a card it would hide the next one.</summary>
    public required SceneObject UpgradeHint { get; init; }

    public DeckListMode CurrentMode { get; private set; }

    /// <summary>Lets the player look at wards, or choose one of them. A ward that is chosen for removal has left the satchel when the answer comes.</summary>
    /// <param name="btnTerm">What the button says that chooses, or that ends the look.</param>
    public void OpenPanelSingle(List<DeckData> deckList, DeckListMode mode, string btnTerm, Action<DeckData>? onConfirm) =>
        Open(deckList, mode, count: 1, btnTerm, mode == DeckListMode.Remove ? "CommonUI/RemovePanel_Content_Remove" : "CommonUI/SelectPanel_Talisman_Content", chosen =>
        {
            if (mode == DeckListMode.Remove) GameDataManager.instance.Satchel.Remove(chosen[0]);
            onConfirm?.Invoke(chosen[0]);
        });

    /// <summary>Lets the player choose so many wards for an upgrade, no more and no less.</summary>
    public void OpenPanelMultiForUpgrade(List<DeckData> deckList, int maxSelect, Action<List<DeckData>>? onConfirm) =>
        Open(
            deckList, DeckListMode.Upgrade, Math.Max(1, Math.Min(maxSelect, deckList.Count)),
            "CommonUI/Panel_Select_Btn_Upgrade", "CommonUI/Panel_Select_Upgrade_Content", onConfirm);

    public override void ClosePanel()
    {
        if (CurrentMode != DeckListMode.ViewOnly) Scenes.FindFirst<BIP_RightManager>()?.AllowsScreens = true;
        base.ClosePanel();
        onConfirm = null;
    }

    /// <summary>Lets the player leave without a choice.</summary>
    public void ActiveCancelButton() => cancelBtn.Object.Active = true;

    protected override void OnCreate()
    {
        base.OnCreate();
        selectedBtn.Clicked = Ask;
    }

    protected override void OnEnable() => InfoUIEventDispatcher.OnWardsChanged += RefreshDeckCount;
    protected override void OnDisable() => InfoUIEventDispatcher.OnWardsChanged -= RefreshDeckCount;

    private void Open(List<DeckData> wards, DeckListMode mode, int count, string btnTerm, string question, Action<List<DeckData>>? onConfirm)
    {
        (CurrentMode, maxSelectCount, this.question, this.onConfirm) = (mode, count, question, onConfirm);
        var isForViewing = mode == DeckListMode.ViewOnly;
        if (!isForViewing) Scenes.FindFirst<BIP_RightManager>()?.AllowsScreens = false;
        selectedButtonText.Term = btnTerm;
        selectedBtn.Object.Active = !isForViewing;
        cancelButtonText.Term = isForViewing ? btnTerm : "CommonUI/RemovePanel_Select_Btn_Cancel";
        if (isForViewing) ActiveCancelButton();
        deckCountTxt.Object.Parent!.Active = isForViewing;
        upgradeCountPanel.Active = mode == DeckListMode.Upgrade;

        SetupSlots(wards);
        UpgradeHint.Active = scrollSlotPool.Take(wards.Count).Any(static card => card.CanPreview);
        RefreshDeckCount();
        ShowChoice();
        Show(eListUIType.Deck, scrollSlotPool.Take(wards.Count));
        Focus.SetSelectDeckListButton(selectedBtn);
    }

    private void SetupSlots(List<DeckData> wards)
    {
        selectedSlotList.Clear();
        while (scrollSlotPool.Count < wards.Count) scrollSlotPool.Add(CreateAndStoreSlot());
        for (var i = 0; i < scrollSlotPool.Count; i++)
        {
            var card = scrollSlotPool[i];
            card.Object.Parent!.Active = i < wards.Count;
            card.Toggle.IsOn = false;
            if (i >= wards.Count) continue;
            card.Setup(wards[i], CurrentMode);
            card.Toggle.IsInteractable = CurrentMode != DeckListMode.ViewOnly;
        }
    }

    private UIDeckItemSlot CreateAndStoreSlot()
    {
        var card = scrollRect.Content.Object.Add(WardList.Entry()).GetInChildren<UIDeckItemSlot>()!;
        card.Toggle.Changed += isOn => OnSlotToggled(card, isOn);
        return card;
    }

    /// <summary>One ward too many puts the first one back.</summary>
    private void OnSlotToggled(UIDeckItemSlot card, bool isOn)
    {
        selectedSlotList.Remove(card);
        if (isOn)
        {
            if (selectedSlotList.Count == maxSelectCount) selectedSlotList[0].Toggle.IsOn = false;
            selectedSlotList.Add(card);
            FocusSearch.ScrollTo(scrollRect.Content, card.Object.Get<IFocusable>()!, static () => { }); // its seal may lie under the bar
        }
        ShowChoice();
    }

    private void ShowChoice()
    {
        selectedBtn.IsInteractable = selectedSlotList.Count == maxSelectCount;
        upgradeCountText.Text = $"{maxSelectCount - selectedSlotList.Count} / {maxSelectCount}";
    }

    private void Ask() => confirmPopup.Open(Texts[question], Confirm);

    /// <summary>Closes first: the answer may open the panel again.</summary>
    private void Confirm()
    {
        var (answer, chosen) = (onConfirm, scrollSlotPool.FindAll(selectedSlotList.Contains).ConvertAll(static card => card.GetDeckData()));
        ClosePanel();
        answer?.Invoke(chosen);
    }

    private void RefreshDeckCount() => deckCountTxt.Text = GameDataManager.instance.Satchel.Wards.DeckList.Count.ToString();
}
