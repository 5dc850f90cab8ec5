namespace Game;

/// <summary>Draws the wards that others turn into. Of all that one answer changes, no more than one becomes rare.</summary>
public sealed class WardDraw
{
    /// <summary>The share of the next rarer ones, and by how much the rare ones are rarer than after a battle.</summary>
    private const float Uncommon = 0.4f, Rarer = 0.1f;

    private bool hasRareAppeared;

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>Puts another ward into the place of this one. A curse becomes another curse. None when there is nothing that it could become.</summary>
    public DeckData? Replace(DeckData ward)
    {
        var pool = ward.SO.Rarity == eObjectRarity.Curses ? Game.Catalogue.WardsOf(ScrollPool.Curse) : Game.Finds.Wards;
        if (Draw(pool.FindAll(other => other.ID != ward.SO.ID)) is not { } drawn) return null;
        Game.Satchel.Remove(ward);
        return Game.Satchel.Add(drawn);
    }

    private ScrollSO? Draw(List<ScrollSO> pool)
    {
        if (pool.Count == 0)
        {
            Log.Error("[EventRewardCalculator] 부적 풀이 비어있습니다.");
            return null;
        }
        var rare = hasRareAppeared ? 0 : Math.Clamp(Game.Saves.Run.scrollRareBonusRate / 100 - Rarer, 0, 1);
        var roll = Rng.Value();
        if (roll < rare && Of(eObjectRarity.Rare) is { Count: > 0 } rares)
        {
            hasRareAppeared = true;
            return Rng.Pick(rares);
        }
        if (roll < rare + Uncommon && Of(eObjectRarity.Uncommon) is { Count: > 0 } uncommon) return Rng.Pick(uncommon);
        return Rng.Pick(Of(eObjectRarity.Common) is { Count: > 0 } common ? common : pool);

        List<ScrollSO> Of(eObjectRarity rarity) => pool.FindAll(ward => ward.Rarity == rarity);
    }
}
