namespace Game;

/// <summary>Runs the shop: lays out the wares, sells them, and lets the player go.</summary>
public sealed class UISchoolShopPanel : Component
{
    private const float CardTime = 0.3f, CardDelay = 0.1f;

    private ShopWares wares = null!;
    private Tween? exchange;

    /// <summary>The player looks at what a deal has done to the satchel, or is on the way out.</summary>
    private bool isBusy;

    public required RelicManager Relics { get; init; }
    public required UIBattleTurnPanel Banner { get; init; }
    public required UIBattleInfoPanel InfoPanel { get; init; }

    /// <summary>Places for wards with something rare at the end, for relics, and for the removal of a ward.</summary>
    public required UIShopItemSlot[] WardSlots { get; init; }
    public required UIShopItemSlot[] RelicSlots { get; init; }
    public required UIShopItemSlot RemovalSlot { get; init; }

    public required Button RerollBtn { get; init; }
    public required PricePlate RerollPrice { get; init; }

    /// <summary>Takes the place of that price when nothing new can come.</summary>
    public required SceneObject RerollSold { get; init; }

    public required Button LeaveBtn { get; init; }
    public required UIDeckListPanel RemovalList { get; init; }
    public required UIResultDeckListPanel ResultPanel { get; init; }
    public required UIConfirmPopup Refusal { get; init; }
    public required ShopKeeper Keeper { get; init; }

    /// <summary>Lies below the wares: beside a card it would hide the next one.</summary>
    public required SceneObject UpgradeHint { get; init; }

    public IEnumerable<UIShopItemSlot> Slots => [.. WardSlots, .. RelicSlots, RemovalSlot];

    /// <summary>New wares are being hung up, and until they are there nobody can ask for others.</summary>
    public bool IsExchanging => exchange is { IsActive: true };

    private static GameDataManager Game => GameDataManager.instance;

    private bool IsBusy => isBusy || RemovalList.IsOpen;

    protected override void OnStart()
    {
        Relics.SetupForShop();
        InfoUIEventDispatcher.NotifyRelicsChanged();
        wares = new ShopWares(Game, Relics);
        var isNew = wares.LayOut();
        RerollBtn.Clicked = RerollPrice.Button.Clicked = Exchange;
        LeaveBtn.Clicked = Leave;
        foreach (var slot in Slots) slot.Price.Button.Clicked = () => Buy(slot);
        AudioController.ChangeMusic(eMusicType.SchoolShop);
        InfoPanel.TakeFocus();
        After(0.3f, () => Banner.OpenTurnPanel(triggerGlobalEvent: false, () => Open(isNew)));
    }

    protected override void OnUpdate()
    {
        Keeper.Ponder(RemovalList.IsOpen);
        UpgradeHint.Active = !IsBusy && Array.Exists(WardSlots, static slot => slot.IsWardLookedAt);
    }

    /// <summary>Relics greet a shop once, however often the player comes back to it. What they give is saved with its first wares.</summary>
    private void Open(bool isNew)
    {
        if (isNew)
        {
            Relics.Trigger(RelicEffectTrigger.OnShopVisit, target: null);
            wares.Save();
        }
        Keeper.Greet();
        HangUp(WardSlots, wares.Wards);
        HangUp(RelicSlots, wares.Relics);
        HangUp([RemovalSlot], [wares.Removal], WardSlots.Length + RelicSlots.Length);
        RerollBtn.Object.Active = LeaveBtn.Object.Active = true;
        ShowPrices();
        After(CardTime, TakeFocus); // nobody reads about what is still growing
    }

    private static void HangUp(UIShopItemSlot[] slots, List<ShopOffer> offers, int before = 0)
    {
        for (var i = 0; i < Math.Min(slots.Length, offers.Count); i++)
        {
            var place = slots[i].Object;
            place.Active = true;
            slots[i].Show(offers[i]);
            place.LocalScale = Vector2.Zero;
            place.ScaleTo(1, CardTime).Ease(Ease.OutBack).Delay(CardDelay * (before + i));
        }
    }

    private void TakeFocus()
    {
        if (UIFocusManager.Instance is not { } focus) return;
        foreach (var slot in Slots.Where(static slot => slot.Object.Active)) focus.Register(slot);
        foreach (var button in new[] { RerollBtn, LeaveBtn }) focus.Register(button.Object.Get<IFocusable>()!);
        focus.OfferMainFocus();
    }

    private void ShowPrices()
    {
        foreach (var slot in Slots.Where(static slot => slot.Object.Active)) slot.ShowState();
        RerollPrice.Show(wares.RerollCost);
        RerollBtn.IsInteractable = RerollPrice.Object.Active = wares.HasNewGoods;
        RerollSold.Active = !wares.HasNewGoods;
    }

    private void Buy(UIShopItemSlot slot)
    {
        if (IsBusy || slot.IsChanging || slot.Offer.IsSold || !CanPay(slot.Offer.Price, slot.Price)) return;
        if (slot == RemovalSlot)
        {
            var wards = Game.Satchel.Wards.GetSpareScrollDecks();
            if (wards.Count == 0)
            {
                Refuse(slot.Price, "CommonUI/Shop_NothingToRemove");
                return;
            }
            RemovalList.ActiveCancelButton();
            RemovalList.OpenPanelSingle(wards, DeckListMode.Remove, "CommonUI/RemovePanel_Select_Btn_Remove", Remove);
            return;
        }
        slot.SendTo(slot.Offer.Kind == ShopOfferKind.Relic ? Scenes.FindFirst<RelicRow>()!.End : Scenes.FindFirst<UIShowOnlyDeck>()!.Object.Position);
        var changed = wares.Buy(slot.Offer);
        Thank(slot.Price);
        if (changed.Count == 0) return;
        isBusy = true;
        ResultPanel.ShowSpecialSequence(changed, EndLook);
    }

    /// <summary>The ward has left the satchel already; it is paid before anybody sees it burn.</summary>
    private void Remove(DeckData ward)
    {
        wares.PayRemoval(ward);
        isBusy = true;
        ResultPanel.SetupForRemoveResult(ward, () =>
        {
            EndLook();
            Thank(RemovalSlot.Price);
        });
    }

    private void EndLook()
    {
        ResultPanel.Hide();
        isBusy = false;
    }

    private void Thank(PricePlate price)
    {
        Keeper.TakeCoin(price.Object.Position);
        AudioController.PlaySound(AudioController.Sounds.itemBuy);
        ShowPrices();
    }

    private void Exchange()
    {
        if (IsBusy || IsExchanging || !CanPay(wares.RerollCost, RerollPrice)) return;
        wares.Exchange();
        Thank(RerollPrice);
        var all = new Sequence(this);
        var count = 0;
        foreach (var (slot, offer) in WardSlots.Zip(wares.Wards).Concat(RelicSlots.Zip(wares.Relics)))
            if (slot.Offer != offer) all.Insert(CardDelay * count++, slot.ChangeTo(offer));
        exchange = all;
    }

    private bool CanPay(int price, PricePlate plate)
    {
        if (Game.Purse.Coins >= price) return true;
        Refuse(plate, "CommonUI/Shop_NotEnoughGold");
        return false;
    }

    private void Refuse(PricePlate plate, string reason)
    {
        plate.Shake();
        Keeper.Refuse();
        AudioController.PlayUISound(new("blowWood"), 0.5f);
        Refusal.Open(Texts[reason], onConfirm: null);
    }

    private void Leave()
    {
        if (IsBusy) return;
        isBusy = true;
        wares.Leave();
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }
}
