namespace Game;

/// <summary>The run being played: how it begins, goes on and ends.</summary>
public sealed partial class GameDataManager
{
    public const string TutorialScene = "09_Tutorial";

    /// <summary>The first act within this time is a feat.</summary>
    private const float QuickActSeconds = 900;

    /// <summary>The battle is the challenge of a strange meeting.</summary>
    public bool isEliteChallenge { get; set; }

    public PlayerCharacterSO? CurrentCharacterSO { get; private set; }
    public Stats? PlayerDefaultStats => CurrentCharacterSO?.DefaultStats;
    public AbyssManager AbyssLevelManager { get; } = new();

    /// <summary>The node being played, its stage, and which of the act's lords waits at the end.</summary>
    public NodeType currentNode { get; set; }
    public StageSO? currentStageSO { get; set; }
    public int currentBossIndex { get; set; }

    public Map? mapDataSave { get; set; }
    public bool isMapBlock { get; set; }

    public bool OnTopFloorNow => stageProgressData.currentFloor >= FloorSO.TopFloor;
    public bool BossCheck() => currentNode == NodeType.Boss;

    public void SetCharacter(int index) => CurrentCharacterSO = GetCharacterSoClone(index);

    /// <summary>The enemies of the node being played. They are saved at once, so that a battle begun again meets the same ones.</summary>
    public StageEnemyData GetStageData()
    {
        var data = currentStageSO!.GetStageData(currentNode);
        SaveStageProgressData();
        SaveMap();
        return data;
    }

    /// <summary>A background for the battle at this node: the first and the last of an act have their own.</summary>
    public Picture[] GetStageBackground()
    {
        var backgrounds = currentStageSO!.BackgroundSpriteList;
        if (stageProgressData.currentNodeIndex == 1) return backgrounds[1];
        return BossCheck() ? backgrounds[^1] : backgrounds[Rng.Range(2, backgrounds.Count - 1)];
    }

    public void OnOpenPublicMap(bool open) => publicMapView.Alive()?.Object.Active = open;

    /// <summary>Begins a run in the selected slot, which must have none.</summary>
    public void CreateStageProgressData(PlayerCharacterSO character)
    {
        var run = new StageProgressData();
        run.InitData();
        _stageProgressDataList.Add(GameSlot, run);
        EnterFloor();
        SetCharacter(character.ID);
        run.selectCharacter = character.ID;
        run.saveStats = new SaveStats(character.DefaultStats.MaxHp, character.DefaultStats.MaxHp);

        PlayerDeck = new PlayerDeck();
        foreach (var scroll in CurrentCharacterSO!.GetStartDeckList()) PlayerDeck.AddDeck(scroll, 0);
        OwnedRelics = CurrentCharacterSO.StartRelicSO is { } relic ? [relic] : [];
        PresentedRelics = [];
        for (var level = 0; level < LevelNeedExp.Count; level++)
            if (slotsaveData.characterExp.GetValueOrDefault(character.ID) >= GetNeedLevelUpExp(level + 1)) run.UnlockReward(character, level);

        isEliteChallenge = false;
        ForgetMap();
        SetSaveDeckData();
        SetSaveRelicData();
        SaveStageProgressData();
    }

    /// <summary>
    /// The very first start: a run with the first character, straight into the first lesson. False when the first slot has a run
    /// already: it stays as it is, and the title goes on.
    /// </summary>
    public bool CreateFirstData()
    {
        if (_stageProgressDataList.ContainsKey(0))
        {
            MarkIntroSeen();
            return false;
        }
        SelectGameSlot(0);
        CreateStageProgressData(CharacterSOs[0]);
        FadeSceneManager.Instance.FadeOut(0.5f, () =>
        {
            MarkIntroSeen();
            Scenes.Load(TutorialScene);
        });
        return true;
    }

    /// <summary>Takes up the saved run of the selected slot.</summary>
    public void ProgressStart()
    {
        SetLoadPresentedRelics(GameSlot);
        SetLoadRelicData(GameSlot);
        SetLoadDeckData(GameSlot);
        AbyssLevelManager.SetAbyssLevel(stageProgressData.selectLevel);
    }

    /// <summary>Begins again with a character and a watch, in place of the run that is over.</summary>
    public void ProgressRestart(int characterId, int abyssLevel)
    {
        ProgressEnd();
        CreateStageProgressData(CharacterSOs[characterId]);
        stageProgressData.selectLevel = abyssLevel;
        AbyssLevelManager.SetAbyssLevel(abyssLevel);
        AbyssLevelManager.CurseDeck();
        var hp = AbyssLevelManager.PlayerHp(stageProgressData.saveStats!.MaxHp);
        stageProgressData.saveStats = new SaveStats(hp, hp);
        SaveStageProgressData();
    }

    public void ProgressEnd()
    {
        isEliteChallenge = false;
        SaveService.Delete(KeyOf(SaveKey.Progress, GameSlot));
        _stageProgressDataList.Remove(GameSlot);
        ForgetMap();
    }

    /// <summary>After a beaten lord: on to the next act, or the last words of the run.</summary>
    public void FinalizeCurrentFloorResult(eResultType result)
    {
        if (result != eResultType.Clear) return;
        var run = stageProgressData;
        if (OnTopFloorNow)
        {
            SavePlayerStat(-1);
            AchievementManager.CheckDeckOnClearAllStage(PlayerDeck.DeckList);
            AchievementManager.CheckRelicOnClearAllStage(OwnedRelics);
            return;
        }
        if (run is { currentFloor: 0, playTime: <= QuickActSeconds }) AchievementManager.Unlock(eAchievement.Clear_15m_9);
        run.currentFloor++;
        run.currentNodeIndex = 0;
        EnterFloor();
    }

    /// <summary>Notes the player's HP, or keeps them when negative, and marks the node as cleared.</summary>
    public void SavePlayerStat(int hp)
    {
        var stats = stageProgressData.saveStats!;
        stats.SetCurrentHp(hp < 0 ? stats.CurrentHp : hp);
        if (mapDataSave is null)
        {
            Log.Warning("[GameDataManager] There is no map on which the node could be marked as cleared.");
            return;
        }
        mapDataSave.preClearCheck = true;
        mapDataSave.preEnemyIndex = -1;
        mapDataSave.preRandomEventIndex = -1;
        isNodeJustCleared = true;
    }

    public void ResetEliteChallengeState() => isEliteChallenge = false;

    private void MarkIntroSeen()
    {
        PublicData.isViewIntro = true;
        SavePublicSaveData();
    }

    private void EnterFloor()
    {
        currentStageSO = FloorSO.GetFloorData();
        stageProgressData.InitFloor(currentStageSO.WeaklyCount, currentStageSO.NormalCount);
    }

    /// <summary>A new run must not find the map of an old one.</summary>
    private void ForgetMap()
    {
        SaveService.Delete(KeyOf(SaveKey.Map, GameSlot));
        mapDataSave = null;
    }
}
