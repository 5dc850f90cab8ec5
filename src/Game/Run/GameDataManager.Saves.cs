namespace Game;

/// <summary>The saved records: which there are, and what is written when.</summary>
public sealed partial class GameDataManager
{
    private const int SlotCount = 3;

    private readonly Dictionary<int, SlotSaveData> _slotsaveDataList = [];
    private readonly Dictionary<int, StageProgressData> _stageProgressDataList = [];
    private bool isNodeJustCleared;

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

    public static string GetSaveKey(SaveKey kind) => kind switch
    {
        SaveKey.Slot => "Slot_",
        SaveKey.Progress => "Progress_",
        SaveKey.Map => "Map_",
        SaveKey.Setting => "SettingData_",
        SaveKey.Public => "Public",
        _ => "",
    };

    public void SavePublicSaveData() => SaveService.Save(GetSaveKey(SaveKey.Public), PublicData);

    public void LoadPublicSaveData() => SaveService.Load<PublicSaveData>(GetSaveKey(SaveKey.Public), (isLoaded, data) =>
    {
        if (isLoaded)
        {
            PublicData = SaveDataCheck.CheckPublicSaveData(data!);
            return;
        }
        PublicData = new PublicSaveData();
        PublicData.InitData();
        SavePublicSaveData();
    });

    /// <summary>Selects a slot; one that was never used gets its record.</summary>
    public void SelectGameSlot(int slot)
    {
        if (slot != GameSlot) mapDataSave = null; // it belongs to the other one
        GameSlot = slot;
        if (!_slotsaveDataList.ContainsKey(slot)) CreateSlotData();
    }

    public void CreateSlotData()
    {
        var data = new SlotSaveData();
        data.CreateInitData();
        _slotsaveDataList[GameSlot] = data;
        SaveSlotData();
    }

    public void SaveSlotData() => SaveService.Save(KeyOf(SaveKey.Slot, GameSlot), slotsaveData);

    /// <summary>Reads all slots anew, each with its run.</summary>
    public void LoadSlotData()
    {
        _slotsaveDataList.Clear();
        _stageProgressDataList.Clear();
        for (var slot = 0; slot < SlotCount; slot++)
        {
            var current = slot;
            SaveService.Load<SlotSaveData>(KeyOf(SaveKey.Slot, slot), (isLoaded, data) =>
            {
                if (!isLoaded || SaveDataCheck.CheckSlotSaveData(current, data!) is not { } known) return;
                _slotsaveDataList[current] = known;
                LoadStageProgressData(current);
            });
        }
    }

    public void LoadStageProgressData(int slot) => SaveService.Load<StageProgressData>(KeyOf(SaveKey.Progress, slot), (isLoaded, data) =>
    {
        if (!isLoaded) return;
        var run = SaveDataCheck.CheckStageProgressGameSaveData(data!);
        foreach (var deck in run.playerDecks) _slotsaveDataList[slot].deckCollection[deck.id] = true;
        foreach (var relic in run.ownedRelicIDs) _slotsaveDataList[slot].relicCollection[relic] = true;
        _stageProgressDataList[slot] = run;
        run.currentFloor = Valid(run.currentFloor, FloorSO.TopFloor + 1, nameof(run.currentFloor));
        run.currentStageIndex = Valid(run.currentStageIndex, FloorSO.StagesOf(run.currentFloor).Count, nameof(run.currentStageIndex));

        int Valid(int index, int count, string name)
        {
            if (index >= 0 && index < count) return index;
            Log.Warning($"[GameDataManager] The run of slot {slot} has {name} {index}, which does not exist. The first one takes its place.");
            return 0;
        }
    });

    /// <summary>Saves the run and its slot, and the map when a node has just been cleared: none may know less than the others.</summary>
    public void SaveStageProgressData()
    {
        DescManager.ClosePopup();
        stageProgressData.SetProgressTime();
        SetSavePresentedRelics();
        List<(string, object)> records = [(KeyOf(SaveKey.Progress, GameSlot), stageProgressData), (KeyOf(SaveKey.Slot, GameSlot), slotsaveData)];
        if (isNodeJustCleared && mapDataSave is not null) records.Add((KeyOf(SaveKey.Map, GameSlot), mapDataSave));
        SaveService.Save([.. records], isSaved => isNodeJustCleared &= !isSaved);
    }

    /// <summary>Saves the map, when there is one.</summary>
    public void SaveMap()
    {
        if (mapDataSave is not null) SaveService.Save(KeyOf(SaveKey.Map, GameSlot), mapDataSave);
    }

    /// <summary>Empties a slot.</summary>
    public void RemoveSlotData(int slot)
    {
        SaveService.Delete(KeyOf(SaveKey.Slot, slot), isDeleted =>
        {
            if (isDeleted) _slotsaveDataList.Remove(slot);
        });
        RemoveStageProgressData(slot);
    }

    /// <summary>Ends the run of a slot without a result.</summary>
    public void RemoveStageProgressData(int slot)
    {
        SaveService.Delete(KeyOf(SaveKey.Progress, slot), isDeleted =>
        {
            if (isDeleted) _stageProgressDataList.Remove(slot);
        });
        SaveService.Delete(KeyOf(SaveKey.Map, slot), isDeleted =>
        {
            if (isDeleted) mapDataSave = null;
        });
    }

    private static string KeyOf(SaveKey kind, int slot) => GetSaveKey(kind) + slot;
}

/// <summary>The kinds of saved records.</summary>
public enum SaveKey { Slot, Progress, Map, Setting, Public }
