namespace Game;

/// <summary>What a run has counted for the quests, saved with it.</summary>
public sealed class ExpQuestData
{
    /// <summary>Nodes of an act, for the count over all acts.</summary>
    private const int NodesInAct = 16;

    /// <summary>Battles won: 0 ordinary, 1 champions, 2 lords.</summary>
    public Dictionary<int, int> killEnemyCount = [];
    public int getGold;

    /// <summary>The most curses on the field at once.</summary>
    public int curseCount;

    /// <summary>The most wards taken in one shot.</summary>
    public int getMultipleDeck;
    public int eventNode;
    public int miniGameCreateDeck;
    public int miniGameDrawSeal;

    /// <summary>The most upgrades in one visit.</summary>
    public int upgradeCount;

    /// <summary>The most HP gained in one rest.</summary>
    public int restSiteHeal;
    public int allRecovery;

    /// <summary>Shots that left the field bare.</summary>
    public int clearDeckCount;

    public int DeckCount => Run.playerDecks.Count;
    public int RelicCount => Run.ownedRelicIDs.Count;

    private static StageProgressData Run => GameDataManager.instance.Saves.Run;

    public void InitData() => killEnemyCount = new() { [0] = 0, [1] = 0, [2] = 0 };

    public int GetQuestCount(eExpQuest quest) => quest switch
    {
        eExpQuest.AbyssLevel => Run.selectLevel,
        eExpQuest.ClearNode => GetClearNodeCount(),
        eExpQuest.NormalEnemy => Wins(0),
        eExpQuest.EliteEnemy => Wins(1),
        eExpQuest.BossEnemy => Wins(2),
        eExpQuest.GetGold => getGold,
        eExpQuest.MaxDeck or eExpQuest.MinDeck => DeckCount,
        eExpQuest.CursesDeck => curseCount,
        eExpQuest.GetMultipleDeck => getMultipleDeck,
        eExpQuest.EventNode => eventNode,
        eExpQuest.MiniGameCreateDeck => miniGameCreateDeck,
        eExpQuest.MiniGameDrawSeal => miniGameDrawSeal,
        eExpQuest.Upgrade => upgradeCount,
        eExpQuest.RestSite => restSiteHeal,
        eExpQuest.MaxRelic => RelicCount,
        eExpQuest.Recovery => allRecovery,
        eExpQuest.ClearDeck => clearDeckCount,
        _ => 0,
    };

    /// <summary>Nodes cleared in the whole run; -1 before the first.</summary>
    public int GetClearNodeCount()
    {
        var isCleared = GameDataManager.instance.Saves.Map is { preClearCheck: true };
        return Run.currentNodeIndex + NodesInAct * Run.currentFloor + (isCleared ? 1 : 0) - 1;
    }

    /// <summary>Counts a won battle by the kind of its node. Behind a "?" it is an ordinary one, unless the player has called a champion.</summary>
    public void NodeClearCheck()
    {
        var run = GameDataManager.instance.Run;
        int? group = run.Node switch
        {
            NodeType.Event => run.IsEliteChallenge ? 1 : 0,
            NodeType.WeaklyEnemy or NodeType.NormalEnemy or NodeType.Enemy => 0,
            NodeType.EliteEnemy => 1,
            NodeType.Boss => 2,
            _ => null,
        };
        if (group is { } won) killEnemyCount[won] = Wins(won) + 1;
    }

    /// <summary>What the watch adds to the experience of a run.</summary>
    public int AbyssScore()
    {
        var quests = GameDataManager.instance.Catalogue.Experience.Quests;
        var sum = GetClearNodeCount() * quests[1].BaseExp + Wins(0) * quests[2].BaseExp + Wins(1) * quests[3].BaseExp + Wins(2) * quests[4].BaseExp;
        return Rounding.RoundEven(Run.selectLevel * 0.1f * sum);
    }

    private int Wins(int group) => killEnemyCount.GetValueOrDefault(group);
}
