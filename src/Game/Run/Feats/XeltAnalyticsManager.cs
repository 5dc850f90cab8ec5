namespace Game;

/// <summary>Notes what happens in runs, for those who balance the game. The last ones are kept as long as the program runs, and never leave the machine.</summary>
public sealed class XeltAnalyticsManager : SingletonPass<XeltAnalyticsManager>
{
    private readonly List<AnalyticsEvent> events = [];

    public IReadOnlyList<AnalyticsEvent> Events => events;

    /// <summary>What has come of the "?" that is being played; for a strange meeting, its number.</summary>
    private static int MysteryType => GameDataManager.instance.Saves.Map is { } map ? Math.Max(map.preRandomEventIndex, map.preMysteryEventID) : -1;

    public void RecordLog_StartStage(int character, StageProgressData run) => RecordEvent("vq_StartStage",
        ("vq_character", character),
        ("vq_abyssLevel", run.selectLevel),
        ("vq_floorLevel", run.currentFloor));

    /// <summary>A battle or room is over; without a player there are no shots and no HP to tell of.</summary>
    public void RecordLog_FinishedStage(
        eResultType result, StageProgressData run, NodeType nodeType, Player? player, eEnemyGroup enemyGroup, int enemyGroupIndex) => RecordEvent("vq_FinishedStage",
        ("vq_result", result.ToString()),
        ("vq_character", run.selectCharacter),
        ("vq_nodeType", nodeType.ToString()),
        ("vq_abyssLevel", run.selectLevel),
        ("vq_floorLevel", run.currentFloor),
        ("vq_stageIndex", run.currentStageIndex),
        ("vq_nodeIndex", run.currentNodeIndex),
        ("vq_shotCount", player?.PlayerShotCount ?? 0),
        ("vq_consumedHp", player.Exists ? player.HpAtStartOfBattle - player.CurrentHp : 0),
        ("vq_mysteryType", MysteryType),
        ("vq_enemyGroup", enemyGroup.ToString()),
        ("vq_enemyGroupIndex", enemyGroupIndex));

    public void RecordLog_HitDeckCount(NodeType nodeType, int hitCount, int character) => RecordEvent("vq_HitDeckCount",
        ("vq_nodeType", nodeType.ToString()),
        ("vq_hitCount", hitCount),
        ("vq_character", character));

    public void RecordLog_DeckEvent(DeckData deck, eItemEvent itemEvent, NodeType nodeType, eScene scene, int mysteryId) => RecordEvent("vq_DeckEvent",
        ("vq_id", deck.SO.ID),
        ("vq_displayName", deck.SO.DisplayName),
        ("vq_isUpgrade", deck.IsUpgraded),
        ("vq_itemEvent", itemEvent.ToString()),
        ("vq_nodeType", nodeType.ToString()),
        ("vq_scene", scene.ToString()),
        ("vq_mysteryId", mysteryId));

    public void RecordLog_RelicEvent(RelicSO relic, eItemEvent itemEvent, NodeType nodeType, eScene scene, int mysteryId) => RecordEvent("vq_RelicEvent",
        ("vq_id", relic.ID),
        ("vq_displayName", relic.DisplayName),
        ("vq_itemEvent", itemEvent.ToString()),
        ("vq_nodeType", nodeType.ToString()),
        ("vq_scene", scene.ToString()),
        ("vq_mysteryId", mysteryId));

    public void RecordLog_MysteryEventChoice(MysteryEventSO mysteryEvent, int choiceIndex) => RecordEvent("vq_MysteryEventChoice",
        ("vq_mysteryId", mysteryEvent.ID),
        ("vq_displayName", mysteryEvent.DisplayName),
        ("vq_choiceIndex", choiceIndex));

    private void RecordEvent(string name, params (string Name, object Value)[] parameters)
    {
        const int Kept = 1000;
        if (events.Count >= Kept) events.RemoveRange(0, Kept / 2);
        events.Add(new AnalyticsEvent(name, parameters));
        Log.Info($"[Xelt Analytics] Record {name.Replace("vq_", "Log")}.");
    }
}

/// <summary>Something that happened in a run, with its numbers and names in a fixed order.</summary>
public sealed record AnalyticsEvent(string Name, IReadOnlyList<(string Name, object Value)> Parameters);

/// <summary>What became of a ward or a relic.</summary>
public enum eItemEvent { Select, Buy, Remove, Exchange, Upgrade }
