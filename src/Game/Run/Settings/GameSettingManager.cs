namespace Game;

/// <summary>Keeps the player's settings and puts them into force.</summary>
public sealed class GameSettingManager : SingletonPass<GameSettingManager>
{
    /// <summary>What the window can measure, widest first, in the order in which the settings offer it.</summary>
    public static readonly (int Width, int Height)[] Resolutions = [(3840, 2160), (2560, 1440), (1920, 1080), (1600, 900), (1280, 720)];

    /// <summary>In the order in which the settings offer them.</summary>
    public static readonly WindowMode[] ScreenModes = [WindowMode.FullScreen, WindowMode.Borderless, WindowMode.Windowed];

    /// <summary>The settings as a page over any scene.</summary>
    public SettingManager settingManager { get; } = SettingManager.Make();

    public SettingData SettingData { get; private set; } = new();

    /// <summary>The place of the resolution in its list. Who takes the largest one has chosen no number: a larger screen shall be filled too.</summary>
    public int Resolution
    {
        get => SettingData.resolutionDropdownValue is >= 0 and var chosen ? chosen : GetInitResolution();
        set => SettingData.resolutionDropdownValue = value == GetInitResolution() ? -1 : value;
    }

    private static string Key => Saves.KeyOf(SaveKey.Setting);
    private static IWindow Window => Session.Current.Platform.Window;

    /// <summary>Puts the player's language into force before anything is written in another one.</summary>
    public static void RestoreLanguage() => SaveService.Load<SettingData>(Key, static (isLoaded, data) =>
    {
        if (isLoaded) SetLanguage(data!);
    });

    public void SaveSetting() => SaveService.Save(Key, SettingData);

    /// <summary>Goes back to earlier settings, as they were saved. The control scheme has been chosen for good.</summary>
    public void TakeBack(SettingData before)
    {
        before.selectedInputDevice = SettingData.selectedInputDevice;
        SettingData = before;
        SetSoundSetting();
        SaveSetting();
    }

    /// <summary>Puts volumes and the choice of music into force.</summary>
    public void SetSoundSetting()
    {
        var data = SettingData;
        AudioController.SetVolume(data.volumeToggleIsOn ? 0 : data.volumeValue);
        AudioController.SetBackgroundVolume(data.backgroundVolumeToggleIsOn ? 0 : data.backgroundVolumeValue);
        AudioController.SetEffectVolume(data.effectVolumeToggleIsOn ? 0 : data.effectVolumeValue);
        AudioController.SetUIVolume(data.buttonVolumeToggleIsOn ? 0 : data.buttonVolumeValue);
        AudioController.SetStreamingMode(data.streamingModeToggleIsOn);
    }

    /// <summary>
    /// Puts language and window into force. A choice that does not exist changes nothing. The largest resolution of a full screen is the whole
    /// screen, whatever its shape.
    /// </summary>
    public void SetScreenSetting()
    {
        var data = SettingData;
        SetLanguage(data);
        var (width, height) = Resolutions.ElementAtOrDefault(Resolution);
        var size = width == 0 ? Window.Size : new Vector2(width, height);
        var mode = ScreenModes.ElementAtOrDefault(data.screenDropdownValue);
        if (mode == WindowMode.FullScreen && Resolution == GetInitResolution()) size = Window.ScreenSize;
        Window.Apply(size, mode, data.verticalSynchronizationToggleIsOn);
    }

    /// <summary>The place of the first start's language in the list of languages.</summary>
    public int GetInitLanguage()
    {
        var name = InitialLanguageSetter.Chosen;
        if (name == "Chinese") name = "ChineseSimplified";
        var index = Array.FindIndex(Localisation.Languages, language => language.Name == name);
        return index >= 0 ? index : Array.FindIndex(Localisation.Languages, language => language.Code == "en");
    }

    /// <summary>The largest resolution that the screen can show, or the smallest of all.</summary>
    public int GetInitResolution() => Array.FindIndex(Resolutions, resolution => resolution.Width <= Window.ScreenSize.X) is >= 0 and var index ? index : Resolutions.Length - 1;

    public void OpenSettingMenu() => settingManager.Open(onMenu: true);
    public void OpenSettingDirect() => settingManager.Open(onMenu: false);

    protected override void OnCreate()
    {
        base.OnCreate();
        GameDataManager.OnCompletedInit += StartSetting;
        Object.Add(settingManager.Object);
    }

    protected override void OnUpdate() => Audio.IsMuted = SettingData.backgroundMuteToggleIsOn && !Window.HasFocus;

    protected override void OnDestroy() => GameDataManager.OnCompletedInit -= StartSetting;

    private void StartSetting()
    {
        LoadSetting();
        SetSoundSetting();
        SetScreenSetting();
    }

    private static void SetLanguage(SettingData data)
    {
        if (Localisation.Languages.ElementAtOrDefault(data.languageDropdownValue).Code is { } language) Texts.Language = language;
    }

    private void LoadSetting() => SaveService.Load<SettingData>(Key, (isLoaded, data) =>
    {
        if (isLoaded)
        {
            SettingData = GameDataManager.instance.Saves.Versions.CheckSettingSaveData(data!);
            return;
        }
        InitialLanguageSetter.SetInitialLanguage();
        SettingData = new SettingData { gameVersion = GameVersion.Text, languageDropdownValue = GetInitLanguage() };
        SaveSetting();
    });
}
