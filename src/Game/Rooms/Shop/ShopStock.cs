namespace Game;

/// <summary>
/// What a shop still has behind its curtain, in the order in which it comes out. It is drawn from a number that is saved with it, so that nobody finds
/// other goods by closing the game and coming back.
/// </summary>
public sealed class ShopStock(GameDataManager game)
{
    /// <summary>How likely common, uncommon and rare things are, each by itself.</summary>
    private static readonly float[] wardWeights = [0.45f, 0.4f, 0.15f], relicWeights = [0.55f, 0.4f, 0.05f];

    private StageProgressData Run => game.Saves.Run;

    /// <summary>Begins the stock of another shop.</summary>
    public void Renew()
    {
        Run.CloseShop();
        Run.shopRngSeed = Rng.Range(int.MinValue, int.MaxValue);
        Fill(30);
    }

    /// <summary>The next ward that is one of the pupil's, or that is not. None when the shop has no such thing.</summary>
    /// <param name="seen">Does not come again. What comes now is added.</param>
    public ScrollSO? NextWard(bool isPupils, HashSet<int> seen)
    {
        const int Patience = 3;
        var (queue, own) = (Run.shopScrollQueue, game.Finds.OwnWards);
        var wantsOwn = isPupils && own.Count > 0;
        for (var delivery = 0; delivery < Patience; delivery++)
        {
            for (var left = queue.Count; left > 0; left--)
            {
                var id = queue[0];
                queue.RemoveAt(0);
                if (own.Exists(ward => ward.ID == id) != wantsOwn) queue.Add(id);
                else if (FindWard(id) is { } ward && seen.Add(id)) return ward;
            }
            Fill(30);
        }
        return null;
    }

    /// <summary>The next rare thing: a ward or a relic. A ward that has been seen comes again only when there is no other.</summary>
    public IItemData? NextRare(HashSet<int> seen)
    {
        const int Patience = 50;
        for (var repeats = 0; Take(Run.shopRareQueue, 10) is { } id;)
        {
            if (FindRelic(id) is { } relic) return Offer(relic);
            if (FindWard(id) is not { } ward) Log.Warning($"[PickRare] Found Invalid ID {id} in queue. Skipping.");
            else if (seen.Add(id)) return ward;
            else if (++repeats > Patience)
            {
                Log.Warning($"[PickRare] Could not find non-duplicate Rare Scroll after {Patience} tries. Using ID {id}");
                return ward;
            }
        }
        return null;
    }

    /// <summary>There are more relics to come. The shop never gets new ones.</summary>
    public bool HasRelics => Run.shopRelicQueue.Count > 0;

    /// <summary>None when the shop has no more.</summary>
    public RelicSO? NextRelic()
    {
        while (Take(Run.shopRelicQueue, refill: 0) is { } id)
            if (FindRelic(id) is { } relic) return Offer(relic);
        return null;
    }

    public ScrollSO? FindWard(int id) => game.Catalogue.LastingWards.Find(ward => ward.ID == id);
    public RelicSO? FindRelic(int id) => game.Catalogue.Relics.Find(relic => relic.ID == id);

    /// <summary>The weights of the rarities in a pool. What a rarity without things would weigh goes to its neighbours.</summary>
    public static float[] Adjust(float[] weights, IEnumerable<IItemData> pool)
    {
        var there = pool.Select(static item => item.Rarity).ToHashSet();
        var (common, uncommon, rare) = (weights[0], weights[1], weights[2]);
        if (!there.Contains(eObjectRarity.Common)) (common, uncommon) = (0, uncommon + common);
        if (!there.Contains(eObjectRarity.Uncommon)) (common, uncommon, rare) = (common + uncommon / 2, 0, rare + uncommon / 2);
        if (!there.Contains(eObjectRarity.Rare)) (uncommon, rare) = (uncommon + rare, 0);
        return [common, uncommon, rare];
    }

    /// <summary>Relics are offered once in a run, bought or not.</summary>
    private RelicSO Offer(RelicSO relic)
    {
        if (!game.Satchel.OfferedRelics.Contains(relic)) game.Satchel.OfferedRelics.Add(relic);
        return relic;
    }

    private int? Take(List<int> queue, int refill)
    {
        if (queue.Count == 0 && refill > 0) Fill(refill);
        if (queue.Count == 0) return null;
        var first = queue[0];
        queue.RemoveAt(0);
        return first;
    }

    private void Fill(int count)
    {
        Rng.Reseed(unchecked(Run.shopRngSeed + Run.shopScrollQueue.Count + Run.shopRelicQueue.Count + Run.shopRareQueue.Count));
        var wards = game.Finds.NeutralWards;
        for (var i = 0; i < count; i++) Run.shopScrollQueue.Add(Draw(wards, wardWeights).ID);

        HashSet<int> known = [.. game.Satchel.Relics.Concat(game.Satchel.OfferedRelics).Select(static relic => relic.ID), .. Run.shopRelicQueue, .. Run.shopRareQueue];
        var relics = game.Finds.Relics.FindAll(relic => !known.Contains(relic.ID));
        var rareWards = game.Finds.Wards.FindAll(static ward => ward.Rarity == eObjectRarity.Rare);
        for (var i = 0; i < count; i++)
        {
            var rareRelics = relics.FindAll(static relic => relic.Rarity == eObjectRarity.Rare);
            if (rareRelics.Count > 0 && Rng.Value() > 0.5f) Put(Rng.Pick(rareRelics), Run.shopRareQueue);
            else if (rareWards.Count > 0) Run.shopRareQueue.Add(Rng.Pick(rareWards).ID);
            if (relics.Count > 0) Put(Draw(relics, relicWeights), Run.shopRelicQueue);
        }

        void Put(RelicSO relic, List<int> queue)
        {
            relics.Remove(relic);
            queue.Add(relic.ID);
        }
    }

    /// <summary>Each thing weighs what its rarity weighs: the more there are of one, the likelier it is.</summary>
    private static T Draw<T>(List<T> pool, float[] weights) where T : IItemData
    {
        var adjusted = Adjust(weights, pool.Cast<IItemData>());
        var place = Rng.Range(0, pool.Sum(Weight));
        foreach (var item in pool)
            if ((place -= Weight(item)) <= 0) return item;
        return pool[^1];

        float Weight(T item) => item.Rarity is >= eObjectRarity.Common and <= eObjectRarity.Rare ? adjusted[item.Rarity - eObjectRarity.Common] : 0;
    }
}
