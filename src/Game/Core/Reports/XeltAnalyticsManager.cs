namespace Game;

/// <summary>Notes what happens in runs, for those who balance the game. Nothing leaves the machine.</summary>
public sealed class XeltAnalyticsManager : SingletonPass<XeltAnalyticsManager>
{
    public void RecordLog_StartStage(int character, StageProgressData run) => throw new NotImplementedException();

    /// <summary>A battle or room is over; without a player there are no shots and no HP to tell of.</summary>
    public void RecordLog_FinishedStage(
        eResultType result, StageProgressData run, NodeType nodeType, Player? player, eEnemyGroup enemyGroup, int enemyGroupIndex) => throw new NotImplementedException();

    public void RecordLog_HitDeckCount(NodeType nodeType, int hitCount, int character) => throw new NotImplementedException();
    public void RecordLog_DeckEvent(DeckData deck, eItemEvent itemEvent, NodeType nodeType, eScene scene, int mysteryId) => throw new NotImplementedException();
    public void RecordLog_RelicEvent(RelicSO relic, eItemEvent itemEvent, NodeType nodeType, eScene scene, int mysteryId) => throw new NotImplementedException();
    public void RecordLog_MysteryEventChoice(MysteryEventSO mysteryEvent, int choiceIndex) => throw new NotImplementedException();
}

/// <summary>What became of a ward or a relic.</summary>
public enum eItemEvent { Select, Buy, Remove, Exchange, Upgrade }
