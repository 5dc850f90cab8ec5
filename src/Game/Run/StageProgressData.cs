using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>The run of a slot, as it is saved.</summary>
public sealed class StageProgressData : IJsonOnDeserialized
{
    public string gameVersion = "0.0.0";

    /// <summary>Seconds, up to the last save, without pauses.</summary>
    public float playTime;
    public int selectCharacter;

    /// <summary>The watch, 0 to 20.</summary>
    public int selectLevel;
    public SaveStats? saveStats;
    public int gold = 100;

    /// <summary>The act, from 0, and the stage it is played on.</summary>
    public int currentFloor;
    public int currentStageIndex;

    /// <summary>Nodes entered in this act, with the one being played.</summary>
    public int currentNodeIndex;

    public int removeUseCount;
    public int rerollUseCount;
    public List<SaveShopSlotData> shopScrollSlots = [];
    public List<SaveShopSlotData> shopRelicSlots = [];
    public int shopRngSeed;
    public List<int> shopScrollQueue = [];
    public List<int> shopRelicQueue = [];
    public List<int> shopRareQueue = [];

    public List<SaveDeckData> playerDecks = [];

    /// <summary>Wards and relics that the pupil's experience adds to the pools of this run.</summary>
    public List<int> unlockDeckIDs = [];
    public List<int> presentedRelicIDs = [];
    public List<int> ownedRelicIDs = [];
    public List<int> unlockRelicIDs = [];

    /// <summary>Weak and normal encounters still to come in this act, and which ones of each group have been met.</summary>
    public int weaklyEnemyCount;
    public int normalEnemyCount;
    public List<int> weaklyEnemyIndex = [];
    public List<int> normalEnemyIndex = [];
    public List<int> hardEnemyIndex = [];
    public List<int> eliteEnemyIndex = [];

    public List<TemporaryRelicSaveData> mysteryRelicList = [];
    public List<int> appearedMysteryEventIDs = [];
    public List<int> exhaustedEventCycle = [];

    /// <summary>How likely an event node is a battle, a treasure room or a shop.</summary>
    public int randomEventBattlePoint;
    public int randomEventRewardPoint = 1;
    public int randomEventStorePoint = 1;

    public float scrollRareBonusRate;
    public ExpQuestData expQuestData = new();

    /// <summary>Coins have been spent since the Miser's Candle was lit.</summary>
    public bool isSpiritIncenseBurnerUsed;

    private float _startTime = Time.Played;

    /// <summary>Act and place as players count them: an act begins at its first place, before it is entered.</summary>
    [JsonIgnore]
    public (int Act, int Place) Stage => (currentFloor + 1, Math.Max(1, currentNodeIndex));

    public bool IsFisrtStageFirstNode() => currentFloor == 0 && currentNodeIndex == 1;

    /// <summary>Makes this the record of a run that begins now. The caller sets HP and watch.</summary>
    public void InitData()
    {
        gameVersion = GameVersion.Text;
        expQuestData.InitData();
    }

    /// <summary>A new act begins.</summary>
    public void InitFloor(int weaklyCount, int normalCount)
    {
        weaklyEnemyCount = weaklyCount;
        normalEnemyCount = normalCount;
        weaklyEnemyIndex = [];
        normalEnemyIndex = [];
        hardEnemyIndex = [];
        eliteEnemyIndex = [];
    }

    /// <summary>Another shop has other offers.</summary>
    public void CloseShop()
    {
        shopRngSeed = 0;
        shopScrollSlots = [];
        shopRelicSlots = [];
        shopScrollQueue = [];
        shopRelicQueue = [];
        shopRareQueue = [];
    }

    /// <summary>Play time counts from now on.</summary>
    public void SetStartTime() => _startTime = Time.Played;

    /// <summary>Adds the time since the last start or save.</summary>
    public void SetProgressTime()
    {
        playTime += Time.Played - _startTime;
        SetStartTime();
    }

    /// <summary>Whoever edits a save can name acts and stages that do not exist. The first ones take their place.</summary>
    public void KeepTo(FloorSO floors)
    {
        currentFloor = Valid(currentFloor, floors.TopFloor + 1, nameof(currentFloor));
        currentStageIndex = Valid(currentStageIndex, floors.StagesOf(currentFloor).Count, nameof(currentStageIndex));

        static int Valid(int index, int count, string name)
        {
            if (index >= 0 && index < count) return index;
            Log.Warning($"[StageProgressData] A run has {name} {index}, which does not exist. The first one takes its place.");
            return 0;
        }
    }

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (saveStats is not { CurrentHp: > 0, MaxHp: > 0 }) throw new JsonException("The run has no HP.");
    }

    /// <summary>Adds to the pools what the character gives on reaching an experience level.</summary>
    public void UnlockReward(PlayerCharacterSO character, int level)
    {
        foreach (var reward in character.RewardOf(level)) (reward is RelicSO ? unlockRelicIDs : unlockDeckIDs).Add(reward.ID);
    }
}

/// <summary>A ward of the satchel, as it is saved.</summary>
public readonly record struct SaveDeckData(string instanceId, int id, int upgradeLevel);

/// <summary>An offer of the shop, as it is saved.</summary>
public readonly record struct SaveShopSlotData(
    int itemId, int price, int originalPrice, bool isSoldOut, bool isDiscounted, bool isRareGuarantee, int slotKind);

/// <summary>A relic that lasts for some more won battles.</summary>
public readonly record struct TemporaryRelicSaveData(int id, int remainingBattles);
