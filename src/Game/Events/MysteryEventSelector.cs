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
        if (possible.Find(meeting => meeting.ID == map.preMysteryEventID) is { } begun)
        {
            Log.Info($"[복구] 저장된 이벤트 ID {begun.ID}를 반환");
            return begun;
        }

        var fresh = possible.FindAll(meeting => !run.appearedMysteryEventIDs.Contains(meeting.ID));
        var drawn = fresh.Count > 0 ? Draw(fresh) : DrawAgain(possible, run.exhaustedEventCycle);
        map.preMysteryEventID = drawn?.ID ?? -1;
        if (drawn is null || fresh.Count == 0) return drawn;
        run.appearedMysteryEventIDs.Add(drawn.ID);
        Log.Info($"[정상 선택] 이벤트 ID {drawn.ID}를 선택했습니다.");
        return drawn;
    }

    /// <summary>All have happened: they come once more, again each of them before any other comes twice.</summary>
    private static MysteryEventSO? DrawAgain(List<MysteryEventSO> possible, List<int> cycle)
    {
        Log.Warning("현재 액트에서 새로운 미지 이벤트가 고갈되었습니다. 기록 유지하며, 이 액트의 모든 이벤트 중에서 랜덤 선택합니다.");
        if (possible.Count == 0) return null;
        if (possible.TrueForAll(meeting => cycle.Contains(meeting.ID))) cycle.Clear();
        var drawn = Draw(possible.FindAll(meeting => !cycle.Contains(meeting.ID)));
        cycle.Add(drawn.ID);
        Log.Info($"[풀 고갈] 이벤트 ID {drawn.ID}를 재추첨하여 선택했습니다.");
        return drawn;
    }

    private static MysteryEventSO Draw(List<MysteryEventSO> from)
    {
        var roll = Rng.Range(0, from.Sum(static meeting => meeting.Weight));
        return from.First(meeting => (roll -= meeting.Weight) < 0);
    }
}
