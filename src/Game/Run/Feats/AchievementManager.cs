namespace Game;

/// <summary>Reports what players have achieved to whatever keeps count of it. Without a keeper nothing happens.</summary>
public static class AchievementManager
{
    /// <summary>Reaches the keeper once it is there and ready. Repeats do no harm.</summary>
    public static void Unlock(eAchievement id)
    {
        if (Session.Current.State<Keeper>().Achievement is { } achievement && achievement.IsReady()) achievement.Unlock(id);
    }

    public static void Initialize() => Session.Current.State<Keeper>().Achievement?.Initialize();

    /// <summary>Whoever keeps count of the achievements from now on.</summary>
    public static void Install(IAchievement achievement) => Session.Current.State<Keeper>().Achievement = achievement;

    public static void CheckAbyssClearAchievement(int abyssLevel)
    {
        switch (abyssLevel)
        {
            case 5: Unlock(eAchievement.Stage_Abyss5_1); break;
            case 10: Unlock(eAchievement.Stage_Abyss10_2); break;
            case 15: Unlock(eAchievement.Stage_Abyss15_3); break;
            case 20: Unlock(eAchievement.Stage_Abyss20_4); break;
        }
    }

    public static void CheckBuffStackAchievement(StatusBase status, Entity owner)
    {
        if (owner is not Player && status is { StatusType: eStatusType.DeBuff, DebuffType: eDebuffType.Poison, BaseValue: >= 30 })
            Unlock(eAchievement.Battle_Poison_21);
    }

    public static void CheckDeckOnClearAllStage(IReadOnlyList<DeckData> deck)
    {
        if (deck.Count <= 15) Unlock(eAchievement.Clear_Min_13);
        if (deck.Count >= 30) Unlock(eAchievement.Clear_Max_14);
        if (deck.All(entry => entry.IsUpgraded)) Unlock(eAchievement.Clear_Forge_12);
    }

    public static void CheckRelicOnClearAllStage(IReadOnlyList<RelicSO> relics)
    {
        if (relics.Count == 1) Unlock(eAchievement.Clear_NoItem_10);
        if (relics.Count > 8) Unlock(eAchievement.Clear_Relic9_11);
    }

    private sealed class Keeper
    {
        public IAchievement? Achievement;
    }
}

/// <summary>Keeps count of achievements, such as a store's own service.</summary>
public interface IAchievement
{
    void Initialize();
    bool IsReady();
    void Unlock(eAchievement id);
}
