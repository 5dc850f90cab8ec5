namespace Game;

/// <summary>What a run has earned in one quest.</summary>
/// <param name="Count">How much of it the run has counted.</param>
/// <param name="Tier">The goals reached; 0 where each counted thing pays.</param>
public readonly record struct QuestScore(QuestSO Quest, int Count, int Tier, int Points)
{
    public string Title => Texts[$"QuestData/QuestTitle_{(int)Quest.QuestType}_{Tier}"];
    public string Description => Texts[$"QuestData/QuestDesc_{(int)Quest.QuestType}_{Tier}"];

    public static QuestScore Of(QuestSO quest, ExpQuestData counts)
    {
        var count = counts.GetQuestCount(quest.QuestType);
        var tier = quest.GoalScore.Count(goal => quest.QuestType == eExpQuest.MinDeck ? count <= goal : count >= goal);
        var paid = quest.GoalScore.Count > 0 ? tier : count;
        return new(quest, count, tier, quest.QuestType == eExpQuest.AbyssLevel ? counts.AbyssScore() : paid * quest.BaseExp);
    }
}
