namespace Game;

/// <summary>The content of the game, and what of it can come up in the run.</summary>
public sealed partial class GameDataManager
{
    private readonly Dictionary<int, ScrollSO> scrollDatabase = [];
    private Catalogue catalogue = new();

    public FloorSO FloorSO => catalogue.Floors;
    public IReadOnlyList<PlayerCharacterSO> CharacterSOs => catalogue.Characters;
    public IReadOnlyList<QuestSO> QuestSOList => catalogue.Experience.Quests;

    /// <summary>Experience from each character level to the next.</summary>
    public IReadOnlyList<int> LevelNeedExp => catalogue.Experience.LevelNeedExp;

    public IReadOnlyList<ScrollSO> BaseScrollSOList => catalogue.BasicScrolls;
    public IReadOnlyList<ScrollSO> CursesScrollSOList => catalogue.Curses;
    public IReadOnlyList<TemporaryRelicSO> RelicSOMysteryEventRewardList => catalogue.EventRewardRelics;
    public IReadOnlyList<TemporaryRelicSO> RelicSOMysteryEventChallengeList => catalogue.EventChallengeRelics;

    /// <summary>Every ward of the game.</summary>
    public List<ScrollSO> ScrollSOAllList => [.. scrollDatabase.Values];

    /// <summary>Every relic of the game.</summary>
    public List<RelicSO> RelicSOAllList =>
        [.. catalogue.PoolRelics, .. catalogue.LockedRelics, .. catalogue.StartRelics, .. catalogue.EventRewardRelics, .. catalogue.EventChallengeRelics];

    /// <summary>The neutral wards, with those that this run has unlocked.</summary>
    public List<ScrollSO> NeutralScrollSOList
    {
        get
        {
            List<ScrollSO> scrolls = [.. catalogue.NeutralScrolls];
            foreach (var id in stageProgressData.unlockDeckIDs)
            {
                var unlocked = catalogue.LockedNeutralScrolls.FirstOrDefault(scroll => scroll.ID == id);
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
            var unlocked = stageProgressData.unlockRelicIDs.Select(id => catalogue.LockedRelics.FirstOrDefault(relic => relic.ID == id)).OfType<RelicSO>();
            return [.. catalogue.PoolRelics.Union(unlocked)];
        }
    }

    public ScrollSO? GetScrollByID(int id)
    {
        if (scrollDatabase.TryGetValue(id, out var scroll)) return scroll;
        Log.Warning($"ID [{id}] 부적을 찾을 수 없습니다. (DB 미등록)");
        return null;
    }

    public TemporaryRelicSO? GetMysteryEventRelicSO(int id) =>
        catalogue.EventChallengeRelics.Concat(catalogue.EventRewardRelics).FirstOrDefault(relic => relic.ID == id);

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

    public BuffIcon GetBuffIcon<T>(T type) where T : struct, Enum => catalogue.StatusIcons.GetIcon(type);

    private void ReadContent() => throw new NotImplementedException();

    /// <summary>Of several wards with one id the first counts.</summary>
    private void BuildScrollDatabase()
    {
        scrollDatabase.Clear();
        IEnumerable<ScrollSO> scrolls = [.. catalogue.BasicScrolls, .. catalogue.NeutralScrolls, .. catalogue.LockedNeutralScrolls, .. catalogue.Curses];
        foreach (var scroll in scrolls.Concat(CharacterSOs.SelectMany(c => c.DedicatedScrollList.Concat(c.DedicatedLockedScrollList))))
            scrollDatabase.TryAdd(scroll.ID, scroll);
        Log.Info($"부적 DB 구축 완료: 총 {scrollDatabase.Count}개 로드됨.");
    }
}
