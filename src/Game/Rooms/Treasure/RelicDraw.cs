namespace Game;

/// <summary>Draws relics for a treasure room. The larger the treasure, the rarer they are, and none comes twice.</summary>
public sealed class RelicDraw
{
    /// <summary>Of a hundred treasures, how many are small, and how many are not large. One entry for each act.</summary>
    private static readonly (int Small, int NotLarge)[] sizes = [(65, 95), (50, 90), (30, 80)];

    /// <summary>Common, uncommon and rare relics, as they are left.</summary>
    private readonly List<RelicSO>[] relics;

    /// <summary>How many of a hundred relics are common, uncommon and rare.</summary>
    private readonly int[] odds;

    public RelicDraw(IReadOnlyCollection<RelicSO> pool, int[] odds)
    {
        eObjectRarity[] rarities = [eObjectRarity.Common, eObjectRarity.Uncommon, eObjectRarity.Rare];
        relics = [.. rarities.Select(rarity => pool.Where(relic => relic.Rarity == rarity).ToList())];
        this.odds = odds;
    }

    public bool IsEmpty => relics.All(static rarity => rarity.Count == 0);

    /// <summary>A treasure of any size, with what the run can still bring.</summary>
    public static RelicDraw For(GameDataManager game) =>
        new([.. game.Finds.Relics.Except(game.Satchel.Relics)], OddsOf(game.Saves.Run.currentFloor, Rng.Range(0, 100)));

    /// <param name="act">From 0.</param>
    /// <param name="roll">0 to 99.</param>
    public static int[] OddsOf(int act, int roll)
    {
        var (small, notLarge) = sizes[Math.Clamp(act, 0, sizes.Length - 1)];
        return roll < small ? [74, 25, 1] : roll < notLarge ? [35, 45, 20] : [0, 60, 40];
    }

    /// <summary>So many relics, or all there are.</summary>
    public List<RelicSO> Take(int count)
    {
        List<RelicSO> taken = [];
        while (taken.Count < count && !IsEmpty)
        {
            ShareOdds();
            var roll = Rng.Range(0, 100);
            var rarity = relics[roll < odds[0] ? 0 : roll < odds[0] + odds[1] ? 1 : 2];
            taken.Add(Rng.Pick(rarity));
            rarity.Remove(taken[^1]);
        }
        return taken;
    }

    /// <summary>A rarity that has run out leaves its odds to another one.</summary>
    private void ShareOdds()
    {
        var (hasCommon, hasUncommon, hasRare) = (relics[0].Count > 0, relics[1].Count > 0, relics[2].Count > 0);
        if (!hasCommon) Leave(0, to: 1);
        if (!hasUncommon) Leave(1, to: !hasCommon || odds[0] == 0 && hasRare ? 2 : 0);
        if (!hasRare) Leave(2, to: hasUncommon ? 1 : 0);

        void Leave(int from, int to)
        {
            odds[to] += odds[from];
            odds[from] = 0;
        }
    }
}
