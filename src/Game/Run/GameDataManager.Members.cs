/*
 * Passes calls, reads and writes on to the subjects that hold the state: Catalogue and Finds for
 * content, Saves for the records, Run for the run being played, Satchel and Purse for belongings,
 * Controls for input. Nothing is stored here, so a property asks its subject again at every read,
 * and a setter changes the subject itself. Names often change on the way, as from scroll or deck
 * to ward, so follow the call and not the word. SavePlayerStat and FinalizeCurrentFloorResult also
 * decide something before they pass the call on.
 */
namespace Game;

// Older names, for code outside of this house that was written while the manager still did everything itself. Nothing in here asks them,
// the tests neither. Each is one step from the subject that does the work: ask that one, and add nothing here.
public sealed partial class GameDataManager
{
    // Content, and what of it can come up in the run.
    public FloorSO FloorSO => Catalogue.Floors;
    public IReadOnlyList<PlayerCharacterSO> CharacterSOs => Catalogue.Characters;
    public IReadOnlyList<QuestSO> QuestSOList => Catalogue.Experience.Quests;
    public IReadOnlyList<int> LevelNeedExp => Catalogue.Experience.LevelNeedExp;
    public IReadOnlyList<RelicSO> RelicSOAllList => Catalogue.Relics;
    /// <summary>
    /// In spite of "All", this is the list the catalogue calls lasting; do not take it for
    /// Catalogue.Wards.
    /// </summary>
    public List<ScrollSO> ScrollSOAllList => Catalogue.LastingWards;
    public List<ScrollSO> BaseScrollSOList => Catalogue.WardsOf(ScrollPool.Basic);
    public List<ScrollSO> CursesScrollSOList => Catalogue.WardsOf(ScrollPool.Curse);
    public List<TemporaryRelicSO> RelicSOMysteryEventRewardList => Catalogue.LentRelicsOf(RelicPool.EventReward);
    public List<TemporaryRelicSO> RelicSOMysteryEventChallengeList => Catalogue.LentRelicsOf(RelicPool.EventChallenge);
    public List<ScrollSO> NeutralScrollSOList => Finds.NeutralWards;
    public List<RelicSO> RelicSOList => Finds.Relics;
    public int GetNeedLevelUpExp(int level) => Catalogue.Experience.NeededFor(level);
    public ScrollSO? GetScrollByID(int id) => Catalogue.FindWard(id);
    public PlayerCharacterSO? GetCharacterSoClone(int index) => Catalogue.CopyPupil(index);
    public TemporaryRelicSO? GetMysteryEventRelicSO(int id) => Catalogue.FindLentRelic(id);
    public List<ScrollSO> GetOnlyCharacterScrollPool() => Finds.OwnWards;
    public List<ScrollSO> GetCombinedScrollPool() => Finds.Wards;
    /// <summary>
    /// Shares its source with NeutralScrollSOList, so a change to Finds.NeutralWards alters the
    /// battle rewards too.
    /// </summary>
    public List<ScrollSO> GetBattleRewardScrollPool() => Finds.NeutralWards;
    /// <summary>
    /// T is inferred from the argument, so one method serves different enums; the constraint turns
    /// away other types and System.Enum itself.
    /// </summary>
    public BuffIcon GetBuffIcon<T>(T type) where T : struct, Enum => BuffDatabaseSO.GetIcon(type);

    // The records.
    public PublicSaveData PublicData => Saves.Shared;
    /// <summary>
    /// Read-only covers the dictionary, not the records in it. Indexing a slot without an entry
    /// throws, so use TryGetValue or ContainsKey first.
    /// </summary>
    public IReadOnlyDictionary<int, SlotSaveData> SlotsaveDataList => Saves.Slots;
    public IReadOnlyDictionary<int, StageProgressData> StageProgressDataList => Saves.Runs;
    public SaveDataVersionCheck SaveDataCheck => Saves.Versions;
    public int GameSlot => Saves.Selected;
    public SlotSaveData slotsaveData => Saves.Slot;
    /// <summary>
    /// Ask again after SelectGameSlot: a reference kept from before still points to the record read
    /// then.
    /// </summary>
    public StageProgressData stageProgressData => Saves.Run;
    public Map? mapDataSave { get => Saves.Map; set => Saves.Map = value; }
    public static string GetSaveKey(SaveKey kind) => Saves.KeyOf(kind);
    public void SavePublicSaveData() => Saves.WriteShared();
    public void SaveSlotData() => Saves.WriteSlot();
    public void SaveMap() => Saves.WriteMap();
    public void LoadSlotData() => Saves.LoadSlots();
    public void SelectGameSlot(int slot) => Saves.Select(slot);
    public void RemoveSlotData(int slot) => Saves.Empty(slot);
    /// <summary>
    /// Takes a slot, where ProgressEnd takes none, so it can be aimed at one that is not selected.
    /// </summary>
    public void RemoveStageProgressData(int slot) => Saves.EndRun(slot);

    // The run being played.
    public PlayerCharacterSO? CurrentCharacterSO => Run.Pupil;
    public AbyssManager AbyssLevelManager => Run.Watch;
    public NodeType currentNode { get => Run.Node; set => Run.Node = value; }
    public StageSO? currentStageSO { get => Run.Stage; set => Run.Stage = value; }
    public int currentBossIndex { get => Run.LordIndex; set => Run.LordIndex = value; }
    public bool isEliteChallenge { get => Run.IsEliteChallenge; set => Run.IsEliteChallenge = value; }
    public bool OnTopFloorNow => Run.IsInLastAct;
    public bool BossCheck() => Run.IsAtLord;
    public void SetCharacter(int index) => Run.SetPupil(index);
    /// <summary>
    /// Callers that leave out the level pass 0. The compiler writes that default into the calling
    /// code, so a new default reaches them only once they are rebuilt.
    /// </summary>
    public void CreateStageProgressData(PlayerCharacterSO character, int abyssLevel = 0) => Run.Begin(character, abyssLevel);
    public bool ProgressStart() => Run.Resume();
    public bool CreateFirstData() => Run.BeginFirst();
    public void ProgressRestart(int characterId, int abyssLevel) => Run.Restart(characterId, abyssLevel);
    public void ProgressEnd() => Run.End();
    public void SaveStageProgressData() => Run.Save();
    /// <summary>
    /// A negative number means that no HP is given: -1 goes on as null, 37 as 37. Zero is a real
    /// value and goes on as 0, so the test must not become "at most zero".
    /// </summary>
    public void SavePlayerStat(int hp) => Run.ClearNode(hp < 0 ? null : hp);
    /// <summary>
    /// Results other than Clear are dropped silently, so the act does not end through this call
    /// after a defeat.
    /// </summary>
    public void FinalizeCurrentFloorResult(eResultType result) { if (result == eResultType.Clear) Run.EndAct(); }
    public void ResetEliteChallengeState() => Run.IsEliteChallenge = false;
    public StageEnemyData GetStageData() => Run.MeetEnemies();
    /// <summary>
    /// Keep the returned pictures for the whole battle: a second call chooses anew and may answer
    /// differently.
    /// </summary>
    public Picture[] GetStageBackground() => Run.ChooseBackground();

    // What the player carries.
    public PlayerDeck PlayerDeck => Satchel.Wards;
    public DeckData? CurrentlyExecutingDeck { get => Satchel.WardInUse; set => Satchel.WardInUse = value; }
    /// <summary>
    /// The list can be changed by whoever holds it; go through AddRelic and RemoveRelic, or Satchel
    /// does not take part in the change.
    /// </summary>
    public List<RelicSO> OwnedRelics => Satchel.Relics;
    public List<RelicSO> PresentedRelics => Satchel.OfferedRelics;
    public void SetSaveDeckData() => Satchel.Note();
    public DeckData AddDeck(ScrollSO scroll, int upgradeLevel) => Satchel.Add(scroll, upgradeLevel);
    public void RemoveDeck(DeckData deckData) => Satchel.Remove(deckData);
    public void AddRelic(RelicSO relic) => Satchel.Add(relic);
    public void RemoveRelic(RelicSO relic) => Satchel.Remove(relic);
    /// <summary>
    /// Goes to the slot's record, not to the run's. The key is the id of the single ward, not of
    /// its kind, so two copies of one ward gather apart.
    /// </summary>
    public void AddImmortalShield(string instanceId, int stack) => Saves.Slot.GatherShield(instanceId, stack);
    public int GetImmortalShieldStack(string instanceId) => Saves.Slot.GatheredShield(instanceId);
    public void AddGold(int amount) => Purse.Add(amount);
    /// <summary>
    /// The raised amount only comes back as the result; the caller has to hand it to AddGold.
    /// </summary>
    public int GoldRelicBuff(int amount, RelicManager relicManager) => Purse.Raise(amount, relicManager);
    /// <summary>
    /// Look at the answer before giving anything in return: false means that nothing was paid.
    /// </summary>
    public bool TrySpendGold(int amount) => Purse.TrySpend(amount);
    public void Cheat_AddGold(int amount) => Purse.Cheat(amount);
    public int RemoveUseCount { get => Saves.Run.removeUseCount; set => Saves.Run.removeUseCount = value; }
    public void IncreaseRemoveUseCount() => Saves.Run.removeUseCount++;

    // How the player controls the game.
    public eSelectInputType SelectInputType => Controls.InForce;
    public eInputDevice LastUsedDevice => Controls.Device;
    public bool isMouseMode { get => Controls.IsPointerLeading; set => Controls.IsPointerLeading = value; }
    /// <summary>
    /// The scheme asked for need not be the one that comes into force: Controller without a pad
    /// connected becomes Auto. Read SelectInputType afterwards.
    /// </summary>
    public void InputDeviceSelect(eSelectInputType type) => Controls.Choose(type);
}
