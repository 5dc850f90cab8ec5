namespace Game;

/// <summary>
/// The saved records: what all slots share, three slots, and the run of each with its map. What tells of the same moment is written in one
/// stroke, so that a game that is killed leaves all of it or nothing.
/// </summary>
public sealed class Saves
{
    private const int SlotCount = 3;

    private readonly Dictionary<int, SlotSaveData> slots = [];
    private readonly Dictionary<int, StageProgressData> runs = [];

    public SaveDataVersionCheck Versions { get; } = new();

    /// <summary>What all slots share.</summary>
    public PublicSaveData Shared { get; private set; } = new();

    /// <summary>The slots that are in use, and those of them with a run.</summary>
    public IReadOnlyDictionary<int, SlotSaveData> Slots => slots;
    public IReadOnlyDictionary<int, StageProgressData> Runs => runs;

    /// <summary>The number of the selected slot: 0, 1 or 2.</summary>
    public int Selected { get; private set; }

    /// <summary>The selected slot and its run, which must exist.</summary>
    public SlotSaveData Slot => slots[Selected];
    public StageProgressData Run => runs[Selected];

    /// <summary>The map of the run, once it has been opened (<see cref="OpenMap"/>).</summary>
    public Map? Map { get; set; }

    public static string KeyOf(SaveKey kind) => kind switch
    {
        SaveKey.Slot => "Slot_",
        SaveKey.Progress => "Progress_",
        SaveKey.Map => "Map_",
        SaveKey.Setting => "SettingData_",
        SaveKey.Public => "Public",
        _ => "",
    };

    public void LoadShared() => SaveService.Load<PublicSaveData>(KeyOf(SaveKey.Public), (isLoaded, data) =>
    {
        if (isLoaded)
        {
            Shared = Versions.CheckPublicSaveData(data!);
            return;
        }
        Shared = new PublicSaveData();
        Shared.InitData();
        WriteShared();
    });

    /// <summary>Reads all slots anew, each with its run. What was not written is forgotten.</summary>
    public void LoadSlots()
    {
        slots.Clear();
        runs.Clear();
        Map = null;
        for (var slot = 0; slot < SlotCount; slot++) LoadSlot(slot);
    }

    /// <summary>Selects a slot; one that was never used gets its record.</summary>
    public void Select(int slot)
    {
        if (slot != Selected) Map = null; // it belongs to the other one
        Selected = slot;
        if (slots.ContainsKey(slot)) return;
        slots[slot] = NewSlot();
        WriteSlot();
    }

    /// <summary>Nobody has set out in this slot yet, or its record cannot be read: then it may still be mended, so looking at a slot deletes nothing.</summary>
    public bool IsEmpty(int slot) => !runs.ContainsKey(slot) && slots.GetValueOrDefault(slot)?.deckCollection.ContainsValue(true) != true;

    /// <summary>The map to go on with. None when the act is over or has just begun: then a new one is due.</summary>
    public Map? OpenMap()
    {
        if (Map is null)
        {
            SaveService.Load<Map>(KeyOf(SaveKey.Map) + Selected, (isLoaded, data) =>
            {
                if (isLoaded) Map = Versions.CheckMapSaveData(data!);
            });
        }
        return Map?.IsOver() == true ? null : Map;
    }

    /// <summary>Gives the selected slot, which must have none, a run. Nothing is written before <see cref="WriteNewRun"/>.</summary>
    public void AddRun(StageProgressData run)
    {
        runs.Add(Selected, run);
        Map = null;
    }

    /// <summary>Ends the run of a slot, and writes the slot with all that the run has brought.</summary>
    public void EndRun(int slot)
    {
        runs.Remove(slot);
        Map = null;
        WriteSlot(slot);
    }

    /// <summary>Writes the selected slot as the end of its run will leave it. In memory the run still goes on.</summary>
    public void WriteEnd(SlotSaveData slot) => Write(Selected, (SaveKey.Slot, slot), (SaveKey.Progress, null), (SaveKey.Map, null));

    public void Empty(int slot)
    {
        slots.Remove(slot);
        EndRun(slot);
    }

    public void WriteShared() => SaveService.Save(KeyOf(SaveKey.Public), Shared);

    public void WriteSlot() => WriteSlot(Selected);

    /// <summary>
    /// Writes the chosen speed into the selected slot as it was written last. What the slot has gained since then belongs to a battle that may
    /// begin anew.
    /// </summary>
    public void WriteSpeed(int index)
    {
        Slot.speedIndex = index;
        SaveService.Load<SlotSaveData>(KeyOf(SaveKey.Slot) + Selected, (isLoaded, written) =>
        {
            if (!isLoaded) return;
            written!.speedIndex = index;
            Write(Selected, (SaveKey.Slot, written));
        });
    }

    /// <summary>Writes a run that has just begun. It must not find the map of an old one.</summary>
    public void WriteNewRun() => Write(Selected, (SaveKey.Progress, Run), (SaveKey.Slot, Slot), (SaveKey.Map, null));

    /// <summary>Writes the run, its slot and its map.</summary>
    public void WriteRun()
    {
        Run.SetProgressTime();
        if (Map is null) Write(Selected, (SaveKey.Progress, Run), (SaveKey.Slot, Slot));
        else Write(Selected, (SaveKey.Progress, Run), (SaveKey.Slot, Slot), (SaveKey.Map, Map));
    }

    /// <summary>Writes the map alone, when there is one.</summary>
    public void WriteMap()
    {
        if (Map is not null) Write(Selected, (SaveKey.Map, Map));
    }

    /// <summary>What a slot does not have here it does not keep on the disk either.</summary>
    private void WriteSlot(int slot)
    {
        if (runs.ContainsKey(slot)) Write(slot, (SaveKey.Slot, slots[slot]));
        else Write(slot, (SaveKey.Slot, slots.GetValueOrDefault(slot)), (SaveKey.Progress, null), (SaveKey.Map, null));
    }

    private void LoadSlot(int slot) => SaveService.Load<SlotSaveData>(KeyOf(SaveKey.Slot) + slot, (isLoaded, data) =>
    {
        if (isLoaded && Versions.CheckSlotSaveData(data!) is null)
        {
            Empty(slot);
            return;
        }
        if (isLoaded) slots[slot] = data!;
        LoadRun(slot);
    });

    /// <summary>A run whose slot cannot be read goes on all the same, in a new one.</summary>
    private void LoadRun(int slot) => SaveService.Load<StageProgressData>(KeyOf(SaveKey.Progress) + slot, (isLoaded, data) =>
    {
        if (!isLoaded) return;
        if (!slots.ContainsKey(slot)) slots[slot] = NewSlot();
        runs[slot] = Versions.CheckStageProgressGameSaveData(data!);
        runs[slot].KeepTo(GameDataManager.instance.Catalogue.Floors);
        slots[slot].LearnFrom(runs[slot]);
    });

    private static SlotSaveData NewSlot()
    {
        var slot = new SlotSaveData();
        slot.CreateInitData();
        return slot;
    }

    private static void Write(int slot, params (SaveKey Kind, object? Data)[] records) =>
        SaveService.Save([.. records.Select(record => (KeyOf(record.Kind) + slot, record.Data))]);
}

/// <summary>The kinds of saved records.</summary>
public enum SaveKey { Slot, Progress, Map, Setting, Public }
