namespace Game;

/// <summary>What a run was worth, and what it opens. It is booked before anybody sees it.</summary>
/// <param name="Scores">The quests that earned something.</param>
/// <param name="Before">The pupil's experience without this run, and with it.</param>
/// <param name="NewPupil">Somebody else can be played now.</param>
public sealed record RunResult(eResultType Ending, PlayerCharacterSO Pupil, int Watch, IReadOnlyList<QuestScore> Scores, int Before, int After, PlayerCharacterSO? NewPupil)
{
    public int Total => Scores.Sum(static score => score.Points);

    /// <summary>The wards and relics of all levels that this run has reached.</summary>
    public IReadOnlyList<IdentifiedObject> Gifts => [.. Enumerable.Range(1, Levels.LevelNeedExp.Count)
        .Where(level => Before < Levels.NeededFor(level) && After >= Levels.NeededFor(level)).SelectMany(Pupil.RewardOf)];

    private static Experience Levels => GameDataManager.instance.Catalogue.Experience;

    /// <summary>Ends the run of the selected slot. All that it brings is saved in the same stroke.</summary>
    public static RunResult Book(eResultType ending)
    {
        var game = GameDataManager.instance;
        var result = Count(ending, game.Saves.Slot);
        game.Run.End();
        return result;
    }

    /// <summary>Saves what the end will bring while the run still goes on for a moment. From now on it counts, whatever becomes of the game.</summary>
    public static void Foresee(eResultType ending)
    {
        var saves = GameDataManager.instance.Saves;
        var slot = RecordText.Read<SlotSaveData>(RecordText.Write(saves.Slot));
        Count(ending, slot);
        saves.WriteEnd(slot);
    }

    /// <summary>Notes in the slot what the run brings.</summary>
    private static RunResult Count(eResultType ending, SlotSaveData slot)
    {
        var game = GameDataManager.instance;
        var (run, pupil) = (game.Saves.Run, game.Run.Pupil!);
        QuestScore[] scores = [.. Levels.Quests.Select(quest => QuestScore.Of(quest, run.expQuestData)).Where(static score => score.Points != 0)];

        var before = slot.Experience(pupil.ID);
        var after = Math.Min(before + scores.Sum(static score => score.Points), Levels.NeededFor(Levels.LevelNeedExp.Count));
        slot.characterExp[pupil.ID] = after;
        if (ending == eResultType.Clear) slot.clearLevel[pupil.ID] = Math.Max(slot.HighestWatch(pupil.ID), run.selectLevel);
        var unlocked = slot.UnlockCharacterCheck(ending);
        return new(ending, pupil, run.selectLevel, scores, before, after, unlocked > 0 ? game.Catalogue.Characters.ElementAtOrDefault(unlocked) : null);
    }
}
