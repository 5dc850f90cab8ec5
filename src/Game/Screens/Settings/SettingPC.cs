/*
 * Holds the controls of the settings page and carries their values to and from GameSettingManager.
 * OnEnable keeps a copy of the data and fills the controls; from then on the sound lines and the
 * streaming switch write into the live data as they are moved, while the lists and the other
 * switches only tap until ApplySetting reads them. Cancel hands the copy to TakeBack instead. Both
 * ways end in CloseSettingPanel, which leads to the pause menu or out of the settings.
 */
namespace Game;

/// <summary>The settings. Sound changes while it is moved; the rest when the player applies it.</summary>
public sealed class SettingPC : Component
{
    /// <summary>The settings as the page found them.</summary>
    private SettingData before = new();

    public required SoundLine[] Sounds { get; init; }
    public required Toggle streamingModeToggle { get; init; }
    public required Dropdown languageDropdown { get; init; }
    public required Dropdown resolutionDropdown { get; init; }
    public required Dropdown screenDropdown { get; init; }
    public required Toggle verticalSynchronizationToggle { get; init; }
    public required Toggle screenShakeToggle { get; init; }
    public required Toggle backgroundMuteToggle { get; init; }
    public required Button initializeBtn { get; init; }
    public required Button controllerBtn { get; init; }
    public required Button cancelBtn { get; init; }
    public required Button applyBtn { get; init; }

    /// <summary>The list that the player chooses from, if there is one.</summary>
    public Dropdown? OpenList => Array.Find([languageDropdown, resolutionDropdown, screenDropdown], static list => list.List.ActiveInTree);

    private static GameSettingManager Keeper => GameSettingManager.instance;
    private SettingManager Settings => Object.GetInParents<SettingManager>()!;

    protected override void OnCreate()
    {
        initializeBtn.Clicked = Initialized;
        controllerBtn.Clicked = Settings.OpenSettingController;
        cancelBtn.Clicked = OnClickCancelButton;
        applyBtn.Clicked = ApplySetting;
        streamingModeToggle.Changed = ChangeMusic;
        foreach (var toggle in new[] { verticalSynchronizationToggle, screenShakeToggle, backgroundMuteToggle }) toggle.Changed = static _ => Tap();
        foreach (var dropdown in new[] { languageDropdown, resolutionDropdown, screenDropdown }) dropdown.Changed = static _ => Tap();
    }

    /// <summary>
    /// SettingManager.TurnTo switches the page off and on, so this runs at each opening. The
    /// controls page opens without switching this one off, so choices that are not applied yet
    /// survive a visit there.
    /// </summary>
    protected override void OnEnable()
    {
        var data = Keeper.SettingData;
        // A copy and not the reference, because SoundLine and ChangeMusic write into this same
        // data object and cancel would have nothing old to hand back.
        before = data.Copy();
        foreach (var line in Sounds) line.Load();
        // Set silently, so that filling the page neither taps nor calls ChangeMusic.
        streamingModeToggle.SetSilently(data.streamingModeToggleIsOn);
        languageDropdown.SetSilently(data.languageDropdownValue);
        resolutionDropdown.SetSilently(Keeper.Resolution);
        screenDropdown.SetSilently(data.screenDropdownValue);
        verticalSynchronizationToggle.SetSilently(data.verticalSynchronizationToggleIsOn);
        screenShakeToggle.SetSilently(data.screenShakeToggleIsOn);
        backgroundMuteToggle.SetSilently(data.backgroundMuteToggleIsOn);
    }

    private static void Tap() => AudioController.PlayUISound(AudioController.Sounds.uiTap);

    private static void ChangeMusic(bool isSafeForStreams)
    {
        Tap();
        Keeper.SettingData.streamingModeToggleIsOn = isSafeForStreams;
        AudioController.SetStreamingModeAndPlayMusic(isSafeForStreams);
    }

    /// <summary>Shows what a new player finds. It counts when it is applied.</summary>
    private void Initialized()
    {
        AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
        // Unlike the silent calls below, this goes through SoundLine.Set, so full volume is
        // written and heard at once, and the bell is untied.
        foreach (var line in Sounds) line.Slider.Value = 1;
        languageDropdown.SetSilently(Keeper.GetInitLanguage());
        resolutionDropdown.SetSilently(Keeper.GetInitResolution());
        // The first entry of the list that SettingSheet builds, Setting/Screen_Full.
        screenDropdown.SetSilently(0);
        verticalSynchronizationToggle.SetSilently(true);
        screenShakeToggle.SetSilently(true);
        backgroundMuteToggle.SetSilently(false);
    }

    private void ApplySetting()
    {
        AudioController.PlayUISound(AudioController.Sounds.uiMetalTap);
        var data = Keeper.SettingData;
        data.languageDropdownValue = languageDropdown.Value;
        Keeper.Resolution = resolutionDropdown.Value;
        data.screenDropdownValue = screenDropdown.Value;
        data.verticalSynchronizationToggleIsOn = verticalSynchronizationToggle.IsOn;
        data.screenShakeToggleIsOn = screenShakeToggle.IsOn;
        data.backgroundMuteToggleIsOn = backgroundMuteToggle.IsOn;
        // Every value has to be in place before these two calls, which take no arguments. Sound
        // and streaming mode are missing above because they are in the data already.
        Keeper.SetScreenSetting();
        Keeper.SaveSetting();
        Settings.CloseSettingPanel();
    }

    private void OnClickCancelButton()
    {
        AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
        Keeper.TakeBack(before);
        Settings.CloseSettingPanel();
    }
}
