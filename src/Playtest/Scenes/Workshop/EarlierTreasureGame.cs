namespace Playtest;

/// <summary>
/// A game as the treasure room had it before: it draws its relics itself, is played with the mouse alone, and tells only at its end which relic comes out.
/// </summary>
internal abstract class EarlierTreasureGame : Component
{
    public TreasureRoomManager Room { get; set; } = null!;

    /// <summary>
    /// So many different relics, or all that can come. A rarity that has run out leaves its odds to nobody: it is drawn in vain, like a relic that is there
    /// already.
    /// </summary>
    protected static List<RelicSO> Draw(int count)
    {
        var game = GameDataManager.instance;
        var odds = RelicDraw.OddsOf(game.Saves.Run.currentFloor, Rng.Range(0, 100));
        var pool = game.Finds.Relics.Except(game.Satchel.Relics).Where(relic => odds[relic.Rarity - eObjectRarity.Common] > 0).ToLookup(static relic => relic.Rarity);
        count = Math.Min(count, pool.Sum(static relics => relics.Count()));
        List<RelicSO> drawn = [];
        while (drawn.Count < count)
        {
            var roll = Rng.Range(0, 100);
            RelicSO[] relics = [.. pool[roll < odds[0] ? eObjectRarity.Common : roll < odds[0] + odds[1] ? eObjectRarity.Uncommon : eObjectRarity.Rare]];
            if (relics.Length > 0 && Rng.Pick(relics) is var relic && !drawn.Contains(relic)) drawn.Add(relic);
        }
        return drawn;
    }

    /// <summary>Draws a relic for each item. One that gets none is not there.</summary>
    protected static List<RelicSO> Fill(MiddleSelectItem[] items)
    {
        var relics = Draw(items.Length);
        for (var i = 0; i < items.Length; i++)
        {
            items[i].Object.Active = i < relics.Count;
            if (i < relics.Count) items[i].SetItem(relics[i]);
        }
        return relics;
    }

    /// <summary>Shows what to do with the mouse, wherever it is.</summary>
    protected static SceneObject Hint(string picture) => new("Hint") { Rect = UIRect.At(0, -460, 110, 110), Components = [new Image(picture) { KeepsShape = true }] };

    protected void OpenResult(RelicSO relic) => Room.Start(Room.OpenResult(relic));
}
