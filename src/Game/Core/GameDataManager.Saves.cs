namespace Game;

/// <summary>The saved records: which there are, and what is written when.</summary>
public sealed partial class GameDataManager
{
    private readonly Dictionary<int, SlotSaveData> _slotsaveDataList = [];
    private readonly Dictionary<int, StageProgressData> _stageProgressDataList = [];

    public PublicSaveData PublicData { get; private set; } = new();

    /// <summary>The slots that are in use, and those of them with a run.</summary>
    public IReadOnlyDictionary<int, SlotSaveData> SlotsaveDataList => _slotsaveDataList;
    public IReadOnlyDictionary<int, StageProgressData> StageProgressDataList => _stageProgressDataList;

    public SaveDataVersionCheck SaveDataCheck { get; } = new();

    /// <summary>The selected slot: 0, 1 or 2.</summary>
    public int GameSlot { get; private set; }

    /// <summary>The selected slot's record, which must exist.</summary>
    public SlotSaveData slotsaveData => _slotsaveDataList[GameSlot];

    /// <summary>The selected slot's run, which must exist.</summary>
    public StageProgressData stageProgressData => _stageProgressDataList[GameSlot];

    public string GetSaveKey(SaveKey kind) => kind switch
    {
        SaveKey.Slot => "Slot_",
        SaveKey.Progress => "Progress_",
        SaveKey.Map => "Map_",
        SaveKey.Setting => "SettingData_",
        SaveKey.Public => "Public",
        _ => "",
    };

    public void SavePublicSaveData() => throw new NotImplementedException();
    public void LoadPublicSaveData() => throw new NotImplementedException();
    public void SelectGameSlot(int slot) => throw new NotImplementedException();
    public void CreateSlotData() => throw new NotImplementedException();
    public void SaveSlotData() => throw new NotImplementedException();
    public void LoadSlotData() => throw new NotImplementedException();
    public void LoadStageProgressData(int slot) => throw new NotImplementedException();

    /// <summary>Saves the run and its slot.</summary>
    public void SaveStageProgressData() => throw new NotImplementedException();

    /// <summary>Saves the map, when there is one.</summary>
    public void SaveMap() => throw new NotImplementedException();

    /// <summary>Empties a slot.</summary>
    public void RemoveSlotData(int slot) => throw new NotImplementedException();

    /// <summary>Ends the run of a slot without a result.</summary>
    public void RemoveStageProgressData(int slot) => throw new NotImplementedException();
}

/// <summary>The kinds of saved records.</summary>
public enum SaveKey { Slot, Progress, Map, Setting, Public }
