namespace Game;

/// <summary>
/// What a shop has on show, and what it costs. Every deal is saved in one stroke, with the coins and with what they have bought; whoever closes the game
/// and comes back finds the same wares.
/// </summary>
public sealed class ShopWares(GameDataManager game, RelicManager relics)
{
    private const int WardCount = 3, RelicCount = 3;

    /// <summary>Lowest and highest prices of common, uncommon and rare things.</summary>
    private static readonly (int Low, int High)[] wardPrices = [(40, 48), (60, 82), (118, 150)], relicPrices = [(100, 107), (151, 160), (182, 195)];

    private readonly ShopStock stock = new(game);

    /// <summary>The deals of this visit.</summary>
    private readonly List<DeckData> boughtWards = [];
    private readonly List<RelicSO> boughtRelics = [];
    private DeckData? removed;

    /// <summary>The third one is the pupil's own, the last one is something rare, and not always a ward.</summary>
    public List<ShopOffer> Wards { get; } = [];
    public List<ShopOffer> Relics { get; } = [];
    public ShopOffer Removal { get; } = new(null, 0);

    /// <summary>New goods would bring something. They take the places of what is not sold, and only relics run out.</summary>
    public bool HasNewGoods => Wards.Exists(static offer => !offer.IsSold) || stock.HasRelics && Relics.Exists(static offer => !offer.IsSold);

    public int RerollCost => relics.GetGoldCostMultiplier() * (50 + 25 * Run.rerollUseCount);

    private StageProgressData Run => game.Saves.Run;

    /// <summary>Lays out the wares: those that the player has seen here already, or new ones. True for new ones, which are not saved yet.</summary>
    public bool LayOut()
    {
        var isNew = Run.shopScrollSlots.Count + Run.shopRelicSlots.Count == 0;
        if (isNew) Choose();
        else Restore();
        SetPrices();
        return isNew;
    }

    /// <summary>Pays for a ward or a relic, and packs it.</summary>
    /// <returns>The wards that a relic has given and sharpened.</returns>
    public List<DeckData> Buy(ShopOffer offer)
    {
        List<DeckData> changed = [];
        game.Purse.TrySpend(offer.Price);
        if (offer.Item is ScrollSO ward) boughtWards.Add(game.Satchel.Add(ward));
        else if (offer.Item is RelicSO relic)
        {
            boughtRelics.Add(relic);
            relics.AcquireRelic(relic);
            changed = GainAndUpgradeScrollsEffect.Unfold(relic);
        }
        Close(offer);
        return changed;
    }

    /// <summary>Pays for a ward that has just left the satchel.</summary>
    public void PayRemoval(DeckData ward)
    {
        removed = ward;
        game.Purse.TrySpend(Removal.Price);
        Run.removeUseCount++;
        Close(Removal);
    }

    /// <summary>Pays for new wares in the place of all that is not sold. What has no successor stays, and nothing comes back at once.</summary>
    public void Exchange()
    {
        game.Purse.TrySpend(RerollCost);
        Run.rerollUseCount++;
        HashSet<int> seen = [.. Wards.Select(static offer => offer.Item!.Id)];
        for (var i = 0; i < Wards.Count; i++)
        {
            if (Wards[i].IsSold) continue;
            Wards[i].IsHalfPrice = false;
            Wards[i] = (Wards[i].IsRare ? OfferRare(seen) : OfferWard(i, seen)) ?? Wards[i];
        }
        HalveOne();
        for (var i = 0; i < Relics.Count; i++)
            if (!Relics[i].IsSold) Relics[i] = OfferRelic() ?? Relics[i];
        SetPrices();
        Save();
    }

    /// <summary>The player goes on, and this shop will not be found again.</summary>
    public void Leave()
    {
        if (Wards.Concat(Relics).Append(Removal).All(static offer => offer.IsSold)) AchievementManager.Unlock(eAchievement.Stage_Cafeteria_5);
        game.Run.ClearNode();
        var (notes, node) = (XeltAnalyticsManager.instance, game.Run.Node);
        foreach (var ward in boughtWards) notes.RecordLog_DeckEvent(ward, eItemEvent.Buy, node, eScene.SchoolShop, mysteryId: -1);
        foreach (var relic in boughtRelics) notes.RecordLog_RelicEvent(relic, eItemEvent.Buy, node, eScene.SchoolShop, mysteryId: -1);
        if (removed is not null) notes.RecordLog_DeckEvent(removed, eItemEvent.Remove, node, eScene.SchoolShop, mysteryId: -1);
    }

    /// <summary>Saves the wares together with all that the player has.</summary>
    public void Save()
    {
        Run.shopScrollSlots = [.. Wards.Append(Removal).Select(Write)];
        Run.shopRelicSlots = [.. Relics.Select(Write)];
        game.Run.Save();
    }

    private void Choose()
    {
        stock.Renew();
        HashSet<int> seen = [];
        for (var i = 0; i < WardCount; i++) Hang(Wards, OfferWard(i, seen));
        HalveOne();
        Hang(Wards, OfferRare(seen));
        for (var i = 0; i < RelicCount; i++) Hang(Relics, OfferRelic());

        static void Hang(List<ShopOffer> row, ShopOffer? offer)
        {
            if (offer is not null) row.Add(offer);
        }
    }

    private void Restore()
    {
        Wards.AddRange(Run.shopScrollSlots.Select(Read).OfType<ShopOffer>());
        Relics.AddRange(Run.shopRelicSlots.Select(Read).OfType<ShopOffer>());
        Removal.IsSold = Run.shopScrollSlots.Exists(static saved => saved is { slotKind: (int)ShopOfferKind.Removal, isSoldOut: true });
    }

    private ShopOffer? OfferWard(int place, HashSet<int> seen) =>
        stock.NextWard(isPupils: place == WardCount - 1, seen) is { } ward ? new(ward, PriceOf(ward.Rarity, wardPrices)) : null;

    private ShopOffer? OfferRare(HashSet<int> seen) =>
        stock.NextRare(seen) is { } item ? new(item, PriceOf(eObjectRarity.Rare, item is RelicSO ? relicPrices : wardPrices), isRare: true) : null;

    private ShopOffer? OfferRelic() => stock.NextRelic() is { } relic ? new(relic, PriceOf(relic.Rarity, relicPrices)) : null;

    private static int PriceOf(eObjectRarity rarity, (int Low, int High)[] prices)
    {
        var (low, high) = prices[rarity - eObjectRarity.Common];
        return Rng.Range(low, high + 1);
    }

    private void HalveOne()
    {
        var wards = Wards.FindAll(static offer => offer.Kind == ShopOfferKind.Ward);
        if (wards.Count > 0) Rng.Pick(wards).IsHalfPrice = true;
    }

    /// <summary>A bought relic may change what everything else costs.</summary>
    private void Close(ShopOffer offer)
    {
        offer.IsSold = true;
        SetPrices();
        Save();
    }

    private void SetPrices()
    {
        foreach (var offer in Wards.Concat(Relics))
        {
            offer.FullPrice = PriceNow(offer.OriginalPrice);
            offer.Price = offer.IsHalfPrice ? PriceNow(offer.OriginalPrice / 2f) : offer.FullPrice;
        }
        Removal.Price = relics.GetGoldCostMultiplier() * (50 + 30 * Run.removeUseCount);
    }

    /// <summary>With what relics and the watch make of it.</summary>
    private int PriceNow(float original) => game.Run.Watch.SchoolShopPrice(relics.GetShopPrice(original));

    private static SaveShopSlotData Write(ShopOffer offer) =>
        new(offer.Item?.Id ?? 0, offer.Price, offer.OriginalPrice, offer.IsSold, offer.IsHalfPrice, offer.IsRare, (int)offer.Kind);

    /// <summary>None for what the game no longer has, and for a relic that the player has come by elsewhere.</summary>
    private ShopOffer? Read(SaveShopSlotData saved)
    {
        IItemData? item = (ShopOfferKind)saved.slotKind switch
        {
            ShopOfferKind.Ward => stock.FindWard(saved.itemId),
            ShopOfferKind.Relic => stock.FindRelic(saved.itemId),
            _ => null,
        };
        if (item is null || !saved.isSoldOut && item is RelicSO relic && game.Satchel.Relics.Contains(relic)) return null;
        return new(item, saved.originalPrice, saved.isRareGuarantee) { IsHalfPrice = saved.isDiscounted, IsSold = saved.isSoldOut };
    }
}
