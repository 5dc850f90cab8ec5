namespace Game;

/// <summary>
/// Plays the game's music and sounds. Anybody may ask for one from anywhere. Without a controller nothing is heard, but volumes
/// and the kind of music are remembered.
/// </summary>
public sealed class AudioController(AudioSettings settings) : Component
{
    private const float LowestPitch = 0.001f;

    /// <summary>True once there is something to play; music asked for earlier does not start by itself.</summary>
    public static bool InitCheck => IsAudioSettingsLoaded;
    public static bool IsAudioSettingsLoaded => State.Controller.Exists;

    public static Sounds Sounds => State.Controller.Alive()?.Settings.Sounds ?? State.Silence.Sounds;
    public static Music Music => State.Controller.Alive()?.Settings.Music ?? State.Silence.Music;

    private static Shared State => Session.Current.State<Shared>();

    private AudioSettings Settings { get; } = settings;

    /// <summary>Plays a sound of the game. With a time it fades from its start and then ends.</summary>
    public static void PlaySound(AudioClip? clip, float volumePercentage = 1, float time = 0, float pitch = 1)
    {
        var state = State;
        if (state.Play(state.Effects, clip, volumePercentage, pitch) is { } source && time > 0) state.Effects.Stop(source, time);
    }

    /// <summary>Plays a sound of the interface.</summary>
    public static void PlayUISound(AudioClip? clip, float volumePercentage = 1, float pitch = 1) =>
        State.Play(State.Interface, clip, volumePercentage, pitch);

    /// <summary>Plays music beside what is playing already; <see cref="ReleaseMusic"/> ends that.</summary>
    public static void PlayMusic(eMusicType musicType, float volumePercentage = 1)
    {
        State.MusicType = musicType;
        if (IsAudioSettingsLoaded) PlayMusic(Music.GetMusic(musicType, State.IsStreamingMode), volumePercentage);
    }

    /// <summary>Lets what is playing fade out, and begins this.</summary>
    public static void ChangeMusic(eMusicType musicType, float volumePercentage = 1)
    {
        ReleaseMusic();
        PlayMusic(musicType, volumePercentage);
    }

    public static void PlayMusic(AudioClip? clip, float volumePercentage = 1) => State.Play(State.Background, clip, volumePercentage, 1);

    public static void ReleaseMusic(float fadeTime = 0.8f) => State.Background.StopAll(fadeTime);
    public static void ReleaseSounds() => State.Effects.StopAll(0);
    public static void ReleaseButtonSounds() => State.Interface.StopAll(0);

    /// <summary>One of the clips, at random.</summary>
    public static AudioClip? GetRandomClip(IReadOnlyList<AudioClip>? clips)
    {
        if (clips is { Count: > 0 }) return clips[Rng.Looks.Range(0, clips.Count)];
        WarnOfNoClip();
        return null;
    }

    public static float GetVolume() => State.Volume;

    public static void SetVolume(float volume)
    {
        var state = State;
        state.Volume = volume;
        foreach (var channel in state.Channels) channel.SetVolume(channel.Volume, volume);
    }

    public static void SetBackgroundVolume(float volume) => State.Background.SetVolume(volume, State.Volume);
    public static void SetEffectVolume(float volume) => State.Effects.SetVolume(volume, State.Volume);
    public static void SetUIVolume(float volume) => State.Interface.SetVolume(volume, State.Volume);

    public static void SetGlobalPitch(float pitch)
    {
        if (IsAudioSettingsLoaded) State.ChangePitch(ref State.GlobalPitch, pitch);
    }

    /// <summary>Moves the pitch of all sound over some seconds of real time.</summary>
    public static void DOGlobalPitch(float endValue, float duration)
    {
        var state = State;
        state.PitchTween?.Kill();
        state.PitchTween = TweenKinds.Number(state, duration, () => state.GlobalPitch, SetGlobalPitch, endValue).OnRealTime();
    }

    /// <summary>A second factor on all pitches, for the last lord.</summary>
    public static void SetEclipsingTerrorPitch(float pitch)
    {
        if (IsAudioSettingsLoaded) State.ChangePitch(ref State.TerrorPitch, pitch);
    }

    /// <summary>Chooses the tracks that may be streamed, from the next music on.</summary>
    public static void SetStreamingMode(bool on) => State.IsStreamingMode = on;

    public static void SetStreamingModeAndPlayMusic(bool on)
    {
        SetStreamingMode(on);
        ReleaseMusic(0);
        PlayMusic(State.MusicType);
    }

    protected override void OnCreate()
    {
        if (State.Controller.Exists)
        {
            Object.Destroy();
            return;
        }
        State.Controller = this;
        Log.Info("[Audio Controller]: AudioController initialized.");
        Log.Info("[Audio Controller]: AudioSettings loaded.");
    }

    private static void WarnOfNoClip() => Log.Warning("[AudioController]: Audio clip is null");

    private sealed class Shared
    {
        public readonly AudioSettings Silence = new();
        public readonly Channel Background = new(), Effects = new(), Interface = new();
        public AudioController? Controller;
        public float Volume = 1, GlobalPitch = 1, TerrorPitch = 1;
        public Tween? PitchTween;
        public bool IsStreamingMode;
        public eMusicType MusicType;

        /// <summary>What has begun in this frame.</summary>
        private readonly List<AudioClip> begun = [];
        private float frame;

        public Channel[] Channels => field ??= [Background, Effects, Interface];

        public AudioSource? Play(Channel channel, AudioClip? clip, float volumePercentage, float pitch)
        {
            if (clip is null) WarnOfNoClip();
            if (clip is null || !Controller.Exists) return null;
            var source = Audio.Take();
            foreach (var other in Channels) other.Sources.Remove(source);
            source.Clip = clip;
            source.Loop = channel == Background;
            source.Volume = Volume * channel.Volume * volumePercentage * ShareOf(clip);
            source.Pitch = GlobalPitch * pitch * TerrorPitch;
            source.Play();
            channel.Sources.Add(source);
            return source;
        }

        /// <summary>Equal sounds of one frame add up to a single loud one. Each gives half of the one before, so that ten blows are no louder than two.</summary>
        private float ShareOf(AudioClip clip)
        {
            if (frame != Time.RealNow) begun.Clear();
            frame = Time.RealNow;
            var share = 1f;
            foreach (var other in begun)
                if (other == clip) share /= 2;
            begun.Add(clip);
            return share;
        }

        /// <summary>What plays already keeps its own pitch relative to all others.</summary>
        public void ChangePitch(ref float factor, float value)
        {
            value = Math.Max(value, LowestPitch);
            var ratio = value / factor;
            factor = value;
            foreach (var channel in Channels)
                foreach (var source in channel.Sources) source.Pitch *= ratio;
        }
    }

    /// <summary>Music, effects or the interface: what was begun there, and how loud it is.</summary>
    private sealed class Channel
    {
        /// <summary>Also those that have ended, until they are taken for something else.</summary>
        public readonly List<AudioSource> Sources = [];

        public float Volume { get; private set; } = 1;

        public void SetVolume(float volume, float master)
        {
            Volume = volume;
            foreach (var source in Sources) source.Volume = volume * master;
        }

        public void StopAll(float fadeTime)
        {
            for (var i = Sources.Count - 1; i >= 0; i--) Stop(Sources[i], fadeTime);
        }

        public void Stop(AudioSource source, float fadeTime)
        {
            if (fadeTime > 0) source.FadeTo(0, fadeTime).OnRealTime().OnComplete(End);
            else End();

            void End()
            {
                source.Stop();
                source.Clip = null;
                Sources.Remove(source);
            }
        }
    }
}
