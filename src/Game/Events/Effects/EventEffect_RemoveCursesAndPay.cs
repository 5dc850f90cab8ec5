/*
 * Removes the curses in the satchel for a price that grows with their number, and shows them
 * going. CursesIn also serves CurseCountGoldCondition, so the condition and the effect count
 * alike.
 */
namespace Game;

/// <summary>Takes all curses out of the satchel, for coins. The tale names the price of one.</summary>
public sealed class EventEffect_RemoveCursesAndPay : BaseMysteryEventEffect
{
    public required int baseCostPerCurse { get; init; }
    public required int abyssOverrideCost { get; init; }

    public override string Sign => "intent-curse";

    public static List<DeckData> CursesIn(Satchel satchel) => [.. satchel.Wards.DeckList.Where(static ward => ward.SO.Rarity == eObjectRarity.Curses)];

    public int CostPerCurse(RelicManager relics) => OfWatch(baseCostPerCurse, abyssOverrideCost) * relics.GetGoldCostMultiplier();

    /// <summary>
    /// This is the whole sum: 3 curses at 25 with a multiplier of 2 make 150.
    /// </summary>
    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("GOLD_CHANGE", Coins(CursesIn(Game.Satchel).Count * CostPerCurse(relics)))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        // CursesIn builds a new list, so the loop can remove from the satchel while it runs, and
        // the panel still has the curses afterwards.
        var curses = CursesIn(Game.Satchel);
        if (curses.Count == 0) yield break;
        Game.Purse.TrySpend(curses.Count * CostPerCurse(meeting.Relics));
        foreach (var curse in curses) Game.Satchel.Remove(curse);
        meeting.Show((panel, onSeen) =>
        {
            if (curses is [var only]) panel.SetupForRemoveResult(only, onSeen);
            else panel.PlayMultipleRemoveResult(curses, onSeen);
        });
    }
}
