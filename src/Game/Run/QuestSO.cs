namespace Game;

/// <summary>Something that earns a pupil experience at the end of a run.</summary>
public sealed class QuestSO : IHasTerms
{
    public eExpQuest QuestType { get; init; }
    public Picture? QuestIcon { get; init; }
    public IReadOnlyList<int> GoalScore { get; init; } = [];

    /// <summary>Experience for each counted thing, or for each goal reached.</summary>
    public int BaseExp { get; init; }

    IEnumerable<string> IHasTerms.Terms => Enumerable.Range(0, GoalScore.Count + 1)
        .SelectMany(tier => new[] { $"QuestData/QuestTitle_{(int)QuestType}_{tier}", $"QuestData/QuestDesc_{(int)QuestType}_{tier}" });
}

/// <summary>What the quests count; the number is the quest's place in the content.</summary>
public enum eExpQuest
{
    AbyssLevel, ClearNode, NormalEnemy, EliteEnemy, BossEnemy, GetGold, MaxDeck, MinDeck, CursesDeck, GetMultipleDeck,
    EventNode, MiniGameCreateDeck, MiniGameDrawSeal, Upgrade, RestSite, MaxRelic, Recovery, ClearDeck,
}
