namespace Engine;

/// <summary>Plays one clip at a time. Its volume and pitch can change while it plays.</summary>
public sealed class AudioSource
{
    private readonly Mixer mixer;
    private ISoundVoice? voice;
    private float secondsLeft;

    internal AudioSource(Mixer mixer) => this.mixer = mixer;

    public AudioClip? Clip { get; set; }

    /// <summary>Plays the clip for ever, as music. Takes effect with the next <see cref="Play"/>.</summary>
    public bool Loop { get; set; }

    /// <summary>0 to 1; more than that counts as 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            VolumeChanged();
        }
    } = 1;

    /// <summary>The speed, and with it the height, of the sound.</summary>
    public float Pitch
    {
        get;
        set
        {
            field = value;
            voice?.Pitch = value;
        }
    } = 1;

    /// <summary>Follows the length of the clip and the game's own clock, whether anybody hears it or not.</summary>
    public bool IsPlaying => voice is not null;

    private float HeardVolume => mixer.IsMuted ? 0 : Volume;

    /// <summary>Plays the clip from its start.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null || mixer.Find(Clip) is not var (path, length)) return;
        secondsLeft = Loop ? float.PositiveInfinity : length;
        voice = mixer.Output.Play(path, Loop, HeardVolume, Pitch);
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
    }

    internal void VolumeChanged() => voice?.Volume = HeardVolume;

    internal void Advance(float seconds)
    {
        secondsLeft -= seconds * Pitch;
        if (secondsLeft <= 0) voice = null;
    }
}
