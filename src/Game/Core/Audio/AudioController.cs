namespace Game;

/// <summary>Plays the game's music and sounds. Anybody may ask for one from anywhere; without a controller nothing is heard.</summary>
public sealed class AudioController : Component
{
    /// <summary>The settings have been read; music asked for earlier did not start.</summary>
    public static bool InitCheck => throw new NotImplementedException();
    public static bool IsAudioSettingsLoaded => throw new NotImplementedException();

    public static Sounds Sounds => throw new NotImplementedException();
    public static Music Music => throw new NotImplementedException();

    /// <summary>Plays a sound of the game. With a time it fades from its start and then ends.</summary>
    public static void PlaySound(AudioClip? clip, float volumePercentage = 1, float time = 0, float pitch = 1) => throw new NotImplementedException();

    /// <summary>Plays a sound of the interface.</summary>
    public static void PlayUISound(AudioClip? clip, float volumePercentage = 1, float pitch = 1) => throw new NotImplementedException();

    /// <summary>Plays music beside what is playing already; <see cref="ReleaseMusic"/> ends that.</summary>
    public static void PlayMusic(eMusicType musicType, float volumePercentage = 1) => throw new NotImplementedException();
    public static void PlayMusic(AudioClip? clip, float volumePercentage = 1) => throw new NotImplementedException();

    public static void ReleaseMusic(float fadeTime = 0.8f) => throw new NotImplementedException();
    public static void ReleaseSounds() => throw new NotImplementedException();
    public static void ReleaseButtonSounds() => throw new NotImplementedException();

    /// <summary>One of the clips, at random.</summary>
    public static AudioClip? GetRandomClip(IReadOnlyList<AudioClip>? clips) => throw new NotImplementedException();

    public static float GetVolume() => throw new NotImplementedException();
    public static void SetVolume(float volume) => throw new NotImplementedException();
    public static void SetBackgroundVolume(float volume) => throw new NotImplementedException();
    public static void SetEffectVolume(float volume) => throw new NotImplementedException();
    public static void SetUIVolume(float volume) => throw new NotImplementedException();

    public static void SetGlobalPitch(float pitch) => throw new NotImplementedException();

    /// <summary>Moves the pitch of all sound over some seconds of real time.</summary>
    public static void DOGlobalPitch(float endValue, float duration) => throw new NotImplementedException();

    /// <summary>A second factor on all pitches, for the last lord.</summary>
    public static void SetEclipsingTerrorPitch(float pitch) => throw new NotImplementedException();

    public static void SetStreamingMode(bool on) => throw new NotImplementedException();
    public static void SetStreamingModeAndPlayMusic(bool on) => throw new NotImplementedException();
}
