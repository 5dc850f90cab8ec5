namespace Game;

/// <summary>Brings records that another version of the game has written up to date.</summary>
public sealed class SaveDataVersionCheck
{
    /// <summary>Slots of this version and older ones cannot be kept.</summary>
    private const string LastForgottenSlots = "0.1.3";

    /// <summary>The version of records in which nobody has noted one.</summary>
    private const string None = "0.0.0";

    public PublicSaveData CheckPublicSaveData(PublicSaveData data)
    {
        data.gameVersion = GameVersion.Text;
        return data;
    }

    public SettingData CheckSettingSaveData(SettingData data)
    {
        data.gameVersion = GameVersion.Text;
        return data;
    }

    public Map CheckMapSaveData(Map data)
    {
        data.gameVersion = GameVersion.Text;
        return data;
    }

    /// <summary>Teaches the record what is new in the game. One that is too old cannot be kept, and the answer is none.</summary>
    public SlotSaveData? CheckSlotSaveData(SlotSaveData data)
    {
        if (data.gameVersion != None && VersionCheck(LastForgottenSlots, data.gameVersion)) return null;
        data.AddNewContent();
        data.gameVersion = GameVersion.Text;
        return data;
    }

    public StageProgressData CheckStageProgressGameSaveData(StageProgressData data)
    {
        if (data.gameVersion == GameVersion.Text) return data;
        if (VersionCheck(None, data.gameVersion))
            data.playerDecks = data.playerDecks.ConvertAll(static deck => deck with { instanceId = Guid.NewGuid().ToString() });
        data.gameVersion = GameVersion.Text;
        return data;
    }

    /// <summary>True when the saved version is not newer than the reference. What is no version counts as newer than any.</summary>
    public bool VersionCheck(string reference, string saved)
    {
        if (NumbersOf(reference) is { } known && NumbersOf(saved) is { } other) return other.CompareTo(known) <= 0;
        Log.Warning($"[SaveDataVersionCheck] \"{saved}\" is no version. The record is kept as it is.");
        return false;

        static (int Major, int Minor, int Patch)? NumbersOf(string version) =>
            version.Split('-')[0].Split('.') is [var major, var minor, var patch, ..]
            && int.TryParse(major, out var a) && int.TryParse(minor, out var b) && int.TryParse(patch, out var c) ? (a, b, c) : null;
    }
}
