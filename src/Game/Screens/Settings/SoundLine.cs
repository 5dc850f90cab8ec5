namespace Game;

/// <summary>How loud one channel of sound is: a bell that can be tied up, and a bead on a cord. What it does is heard at once.</summary>
public sealed class SoundLine : Component
{
    /// <summary>Seconds after which a bead has come to rest.</summary>
    private const float RestTime = 0.3f;

    private float atRest = 1, rested;

    /// <summary>One of the settings.</summary>
    public delegate ref T Setting<T>(SettingData data);

    public required Setting<bool> IsMuted { get; init; }
    public required Setting<float> Volume { get; init; }
    public required Toggle Mute { get; init; }
    public required Slider Slider { get; init; }
    public required Label Percent { get; init; }

    private static SettingData Data => GameSettingManager.instance.SettingData;

    /// <summary>Shows what is set, and changes nothing.</summary>
    public void Load()
    {
        var volume = IsMuted(Data) ? 0 : Volume(Data);
        if (Volume(Data) > 0) atRest = Volume(Data);
        Slider.SetSilently(volume);
        Show(volume);
    }

    protected override void OnCreate()
    {
        Slider.Changed = Set;
        Mute.Changed = TieUp;
    }

    protected override void OnUpdate()
    {
        rested += Time.RealDelta;
        if (rested > RestTime && Slider.Value > 0) atRest = Slider.Value;
    }

    private void Set(float volume)
    {
        rested = 0;
        if (Mute.IsOn != (volume == 0)) Tap(); // the bead ties the bell up, or unties it
        (Volume(Data), IsMuted(Data)) = (volume, volume == 0);
        GameSettingManager.instance.SetSoundSetting();
        Show(volume);
    }

    /// <summary>An untied bell rings as loud as before, also when somebody has pulled the bead down bit by bit.</summary>
    private void TieUp(bool isMuted)
    {
        Tap();
        if (isMuted && Slider.Value > 0) atRest = Slider.Value;
        Slider.Value = isMuted ? 0 : atRest;
    }

    private static void Tap() => AudioController.PlayUISound(AudioController.Sounds.uiTap);

    private void Show(float volume)
    {
        Mute.SetSilently(volume == 0);
        Percent.Text = Rounding.RoundEven(100 * volume).ToString();
    }
}
