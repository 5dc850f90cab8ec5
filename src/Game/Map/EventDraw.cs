namespace Game;

/// <summary>Draws what event nodes turn into. Whatever has not come for a while becomes more likely.</summary>
public static class EventDraw
{
    private const int Battle = 7, MoreBattle = 7, Treasure = 3, Shop = 1;

    /// <summary>The outcome of the node being entered. It stays the same when the node is entered again.</summary>
    /// <param name="before">The kind of the last node.</param>
    public static EventOutcome Draw(StageProgressData run, Map map, NodeType before)
    {
        var drawn = Outcome(Rng.Range(0, 100), run, before);
        run.randomEventBattlePoint++;
        run.randomEventRewardPoint++;
        run.randomEventStorePoint++;
        if (map.preRandomEventIndex >= 0) return Enum.IsDefined((EventOutcome)map.preRandomEventIndex) ? (EventOutcome)map.preRandomEventIndex : EventOutcome.Meeting;

        map.preRandomEventIndex = (int)drawn;
        switch (drawn)
        {
            case EventOutcome.Battle: run.randomEventBattlePoint = 0; break;
            case EventOutcome.Treasure: run.randomEventRewardPoint = 1; break;
            case EventOutcome.Shop: run.randomEventStorePoint = 1; break;
            default: run.expQuestData.eventNode++; break;
        }
        return drawn;
    }

    /// <param name="roll">0 to 99.</param>
    public static EventOutcome Outcome(int roll, StageProgressData run, NodeType before)
    {
        var battle = Battle + MoreBattle * run.randomEventBattlePoint;
        var shop = battle + Shop * run.randomEventStorePoint;
        var treasure = shop + Treasure * run.randomEventRewardPoint;
        if (roll < battle) return EventOutcome.Battle;
        if (roll < shop) return before == NodeType.Merchant ? EventOutcome.Meeting : EventOutcome.Shop;
        return roll < treasure ? EventOutcome.Treasure : EventOutcome.Meeting;
    }
}

/// <summary>What an event node turns into. Saves know it by its number.</summary>
public enum EventOutcome { Battle, Shop, Treasure, Meeting }
