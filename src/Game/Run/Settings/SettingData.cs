namespace Game;

/// <summary>The player's settings, as they are saved.</summary>
public sealed class SettingData
{
    public string gameVersion = "0.0.0";

    /// <summary>For each channel: muted, and how loud otherwise.</summary>
    public bool volumeToggleIsOn;
    public float volumeValue = 1;
    public bool backgroundVolumeToggleIsOn;
    public float backgroundVolumeValue = 1;
    public bool effectVolumeToggleIsOn;
    public float effectVolumeValue = 1;
    public bool buttonVolumeToggleIsOn;
    public float buttonVolumeValue = 1;

    /// <summary>Music that may be streamed.</summary>
    public bool streamingModeToggleIsOn;
    public bool backgroundMuteToggleIsOn;

    /// <summary>Places in the lists of the settings screen. The resolution is -1 while it is the largest one that the screen can show, whatever screen that is.</summary>
    public int resolutionDropdownValue = -1;
    public int screenDropdownValue;
    public int languageDropdownValue;

    public bool verticalSynchronizationToggleIsOn = true;
    public bool screenShakeToggleIsOn = true;
    public bool vibrationToggleIsOn = true;

    /// <summary>A <see cref="eSelectInputType"/>.</summary>
    public int selectedInputDevice;

    public SettingData Copy() => (SettingData)MemberwiseClone();
}
