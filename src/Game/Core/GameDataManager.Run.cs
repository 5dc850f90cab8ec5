namespace Game;

/// <summary>The run being played: how it begins and ends, and what the player has.</summary>
public sealed partial class GameDataManager
{
    /// <summary>The ward that is being used right now.</summary>
    public DeckData? CurrentlyExecutingDeck { get; set; }

    public PlayerDeck PlayerDeck { get; private set; } = new();
    public List<RelicSO> OwnedRelics { get; private set; } = [];

    /// <summary>Relics that this run has offered already.</summary>
    public List<RelicSO> PresentedRelics { get; private set; } = [];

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

    /// <summary>How often the shop has taken a ward away.</summary>
    public int RemoveUseCount
    {
        get => stageProgressData.removeUseCount;
        set => stageProgressData.removeUseCount = value;
    }

    public bool OnTopFloorNow => stageProgressData.currentFloor >= FloorSO.TopFloor;
    public bool BossCheck() => currentNode == NodeType.Boss;

    public void SetCharacter(int index) => CurrentCharacterSO = GetCharacterSoClone(index);

    /// <summary>The enemies of the node being played. Both records are saved, so that they stay the same.</summary>
    public StageEnemyData GetStageData() => throw new NotImplementedException();

    /// <summary>A background for the battle at this node.</summary>
    public Picture GetStageBackground() => throw new NotImplementedException();

    public void OnOpenPublicMap(bool open) => publicMapView.Alive()?.Object.Active = open;

    public void CreateStageProgressData(PlayerCharacterSO character) => throw new NotImplementedException();

    /// <summary>The very first start: a run with the first character, straight into the first lesson.</summary>
    public void CreateFirstData() => throw new NotImplementedException();

    /// <summary>Takes up the saved run of the selected slot.</summary>
    public void ProgressStart() => throw new NotImplementedException();
    public void ProgressRestart(int characterId, int abyssLevel) => throw new NotImplementedException();
    public void ProgressEnd() => throw new NotImplementedException();

    public void SetLoadDeckData(int slot) => throw new NotImplementedException();

    /// <summary>Writes the satchel into the run's record, without saving it.</summary>
    public void SetSaveDeckData() => throw new NotImplementedException();
    public DeckData AddDeck(ScrollSO scroll, int upgradeLevel) => throw new NotImplementedException();

    /// <summary>Takes a ward out of the satchel, but not out of the record: outside battles <see cref="SetSaveDeckData"/> has to follow.</summary>
    public void RemoveDeck(DeckData deckData) => throw new NotImplementedException();
    public void ClearPermanentDataForDeck(DeckData deckData) => throw new NotImplementedException();

    public void SetLoadRelicData(int slot) => throw new NotImplementedException();
    public void SetSaveRelicData() => throw new NotImplementedException();
    public void SetLoadPresentedRelics(int slot) => throw new NotImplementedException();
    public void SetSavePresentedRelics() => throw new NotImplementedException();
    public void AddRelic(RelicSO relic) => throw new NotImplementedException();
    public void RemoveRelic(RelicSO relic) => throw new NotImplementedException();

    public void AddGold(int amount) => throw new NotImplementedException();

    /// <summary>What a battle's coins become with the player's relics. Adds nothing.</summary>
    public int GoldRelicBuff(int amount, RelicManager relicManager) => throw new NotImplementedException();

    /// <summary>Pays, or answers false and changes nothing.</summary>
    public bool TrySpendGold(int amount) => throw new NotImplementedException();

    /// <summary>Notes the player's HP, or keeps them when negative, and marks the node as cleared.</summary>
    public void SavePlayerStat(int hp) => throw new NotImplementedException();

    public void IncreaseRemoveUseCount() => RemoveUseCount++;
    public void ResetScrollRareRate() => stageProgressData.scrollRareBonusRate = 0;
    public void ResetEliteChallengeState() => isEliteChallenge = false;

    /// <summary>Adds to what a ward's shield has gathered over all its uses.</summary>
    public void AddImmortalShield(string instanceId, int stack) => throw new NotImplementedException();
    public int GetImmortalShieldStack(string instanceId) => throw new NotImplementedException();

    /// <summary>After a beaten lord: on to the next act, or the last words of the run.</summary>
    public void FinalizeCurrentFloorResult(eResultType result) => throw new NotImplementedException();
}
