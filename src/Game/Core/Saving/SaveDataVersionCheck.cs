namespace Game;

/// <summary>Brings records of older versions up to date.</summary>
public sealed class SaveDataVersionCheck
{
    public Map CheckMapSaveData(Map data)
    {
        data.gameVersion = GameVersion.Text;
        return data;
    }
}
