namespace Game;

/// <summary>The content of the game, and what of it can come up in the run.</summary>
public sealed partial class GameDataManager
{
    private static readonly ScrollPool[] LockedWards = [ScrollPool.Level1, ScrollPool.Level3, ScrollPool.Level5];

    private readonly Dictionary<int, ScrollSO> scrollDatabase = [];

    /// <summary>Everything there is, whether this run can meet it or not.</summary>
    public Catalogue Catalogue { get; private set; } = new();

    public FloorSO FloorSO => Catalogue.Floors;
    public IReadOnlyList<PlayerCharacterSO> CharacterSOs => Catalogue.Characters;
    public IReadOnlyList<QuestSO> QuestSOList => Catalogue.Experience.Quests;

    /// <summary>Experience from each character level to the next.</summary>
    public IReadOnlyList<int> LevelNeedExp => Catalogue.Experience.LevelNeedExp;

    public List<ScrollSO> BaseScrollSOList => Catalogue.WardsOf(ScrollPool.Basic);
    public List<ScrollSO> CursesScrollSOList => Catalogue.WardsOf(ScrollPool.Curse);
    public List<TemporaryRelicSO> RelicSOMysteryEventRewardList => [.. Catalogue.RelicsOf(RelicPool.EventReward).OfType<TemporaryRelicSO>()];
    public List<TemporaryRelicSO> RelicSOMysteryEventChallengeList => [.. Catalogue.RelicsOf(RelicPool.EventChallenge).OfType<TemporaryRelicSO>()];

    /// <summary>Every ward of the game.</summary>
    public List<ScrollSO> ScrollSOAllList => [.. scrollDatabase.Values];

    /// <summary>Every relic of the game.</summary>
    public IReadOnlyList<RelicSO> RelicSOAllList => Catalogue.Relics;

    /// <summary>The neutral wards, with those that this run has unlocked.</summary>
    public List<ScrollSO> NeutralScrollSOList
    {
        get
        {
            var scrolls = Catalogue.WardsOf(ScrollPool.Neutral);
            var locked = Catalogue.WardsOf(LockedWards);
            foreach (var id in stageProgressData.unlockDeckIDs)
            {
                var unlocked = locked.Find(scroll => scroll.ID == id);
                if (unlocked is null) Log.Warning($"'unlockDeckIDs'에 저장된 ID [{id}]에 해당하는 부적을 'scrollSOLockList'에서 찾을 수 없습니다. (Null 반환)");
                else if (!scrolls.Contains(unlocked)) scrolls.Add(unlocked);
            }
            return scrolls;
        }
    }

    /// <summary>The relic pool, with those that this run has unlocked.</summary>
    public List<RelicSO> RelicSOList
    {
        get
        {
            var locked = Catalogue.RelicsOf(RelicPool.Level2, RelicPool.Level4);
            var unlocked = stageProgressData.unlockRelicIDs.Select(id => locked.Find(relic => relic.ID == id)).OfType<RelicSO>();
            return [.. Catalogue.RelicsOf(RelicPool.Ordinary).Union(unlocked)];
        }
    }

    public ScrollSO? GetScrollByID(int id)
    {
        if (scrollDatabase.TryGetValue(id, out var scroll)) return scroll;
        Log.Warning($"ID [{id}] 부적을 찾을 수 없습니다. (DB 미등록)");
        return null;
    }

    public TemporaryRelicSO? GetMysteryEventRelicSO(int id) =>
        RelicSOMysteryEventChallengeList.Concat(RelicSOMysteryEventRewardList).FirstOrDefault(relic => relic.ID == id);

    /// <summary>The wards of the character alone, with those that this run has unlocked.</summary>
    public List<ScrollSO> GetOnlyCharacterScrollPool()
    {
        if (CurrentCharacterSO is not { } character) return [];
        var unlocked = character.DedicatedLockedScrollList.Where(scroll => stageProgressData.unlockDeckIDs.Contains(scroll.ID));
        return [.. character.DedicatedScrollList, .. unlocked.Except(character.DedicatedScrollList)];
    }

    public List<ScrollSO> GetCombinedScrollPool() => [.. NeutralScrollSOList.Union(GetOnlyCharacterScrollPool())];

    /// <summary>What won battles offer: never a character's own wards.</summary>
    public List<ScrollSO> GetBattleRewardScrollPool() => NeutralScrollSOList;

    public PlayerCharacterSO? GetCharacterSoClone(int index)
    {
        if (index >= 0 && index < CharacterSOs.Count) return (PlayerCharacterSO)CharacterSOs[index].Clone();
        Log.Error($"Invalid character index: {index}");
        return null;
    }

    /// <summary>The experience at which a character reaches a level.</summary>
    public int GetNeedLevelUpExp(int level) => LevelNeedExp.Take(level).Sum();

    public BuffIcon GetBuffIcon<T>(T type) where T : struct, Enum => BuffDatabaseSO.GetIcon(type);

    /// <summary>Saves know wards by their ids; those that only exist within a battle are never saved.</summary>
    private void BuildScrollDatabase()
    {
        foreach (var scroll in Catalogue.Wards)
            if (scroll.Pool != ScrollPool.None) scrollDatabase.TryAdd(scroll.ID, scroll);
        Log.Info($"부적 DB 구축 완료: 총 {scrollDatabase.Count}개 로드됨.");
    }
}
