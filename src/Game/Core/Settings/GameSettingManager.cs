namespace Game;

/// <summary>Keeps the player's settings and puts them into force.</summary>
public sealed class GameSettingManager : SingletonPass<GameSettingManager>
{
    public SceneObject? settingCanvas { get; init; }
    public SettingManager? settingManager { get; init; }

    public SettingData SettingData { get; private set; } = new();

    public void LoadSetting() => throw new NotImplementedException();
    public void SaveSetting() => throw new NotImplementedException();
    public void SetSoundSetting() => throw new NotImplementedException();
    public void SetScreenSetting() => throw new NotImplementedException();
    public int GetInitLanguage() => throw new NotImplementedException();

    /// <summary>Opens the settings over the scene, on their menu or on their first page.</summary>
    public void OpenSettingMenu() => throw new NotImplementedException();
    public void OpenSettingDirect() => throw new NotImplementedException();
}
