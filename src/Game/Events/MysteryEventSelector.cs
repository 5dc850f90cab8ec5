namespace Game;

/// <summary>Draws the strange meeting of a place. None comes twice in a run as long as there are others.</summary>
public static class MysteryEventSelector
{
    /// <summary>
    /// The meeting that was going on when the player left the place, else a new one; none when nothing can happen. The map's record keeps it until the
    /// place is cleared.
    /// </summary>
    public static MysteryEventSO? GetRandomEvent(int act, RelicManager relics)
    {
        var game = GameDataManager.instance;
        var (run, map) = (game.Saves.Run, game.Saves.Map!);
        var possible = game.Catalogue.Events.FindAll(meeting => meeting.CanHappen(act, relics));
        if (possible.Find(meeting => meeting.ID == map.preMysteryEventID) is { } begun) return begun;

        var fresh = possible.FindAll(meeting => !run.appearedMysteryEventIDs.Contains(meeting.ID));
        var drawn = fresh.Count > 0 ? Draw(fresh) : DrawAgain(possible, run.exhaustedEventCycle);
        map.preMysteryEventID = drawn?.ID ?? -1;
        if (drawn is not null && fresh.Count > 0) run.appearedMysteryEventIDs.Add(drawn.ID);
        return drawn;
    }

    /// <summary>All have happened: they come once more, again each of them before any other comes twice.</summary>
    private static MysteryEventSO? DrawAgain(List<MysteryEventSO> possible, List<int> cycle)
    {
        if (possible.Count == 0) return null;
        if (possible.TrueForAll(meeting => cycle.Contains(meeting.ID))) cycle.Clear();
        var drawn = Draw(possible.FindAll(meeting => !cycle.Contains(meeting.ID)));
        cycle.Add(drawn.ID);
        return drawn;
    }

    private static MysteryEventSO Draw(List<MysteryEventSO> from)
    {
        var roll = Rng.Range(0, from.Sum(static meeting => meeting.Weight));
        return from.First(meeting => (roll -= meeting.Weight) < 0);
    }
}
