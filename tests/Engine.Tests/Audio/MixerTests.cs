/*
 * Runs the session's audio without a sound device: Ears takes the place of the output and keeps a
 * Voice for each sound started. Tests set up a source, let the session run for a number of frames,
 * sixty to the second, and compare the source's state with what its voice was told. Play is the
 * common way in, taking a free source and starting the clip on it.
 */
namespace Engine.Tests;

public sealed class MixerTests : IDisposable
{
    private static readonly AudioClip Good = new("good"); // sounds for 0.96 seconds

    private readonly Ears ears = new();
    private readonly Session session;

    public MixerTests() => session = TestSession.New(sound: ears);

    public void Dispose() => session.Dispose();

    private AudioSource Play(bool loop = false, float pitch = 1)
    {
        var source = session.Audio.Take();
        (source.Clip, source.Loop, source.Pitch, source.Volume) = (Good, loop, pitch, 1);
        source.Play();
        return source;
    }

    /// <summary>
    /// 0.96 seconds are 57.6 frames, rounded up to 58; double pitch halves that and half pitch
    /// doubles it.
    /// </summary>
    [Theory]
    [InlineData(1, 58)]
    [InlineData(2, 29)]
    [InlineData(0.5, 116)]
    public void ASoundLastsAsLongAsItsLengthAndPitchSay(float pitch, int frames)
    {
        var source = Play(pitch: pitch);
        // Looks two frames before the expected end and two after it, so rounding does not matter.
        session.Run(frames - 2);
        Assert.True(source.IsPlaying);
        session.Run(4);
        Assert.False(source.IsPlaying);
        Assert.False(ears.Heard[0].IsCut); // its last moment may still be on the way to the speakers
    }

    [Fact]
    public void SourcesAreUsedAgainAndGrowWhenAllPlay()
    {
        var first = Play();
        // With the first sound these three fill the four sources, so the next Play has to add a
        // fifth.
        for (var i = 0; i < 3; i++) Play(loop: true);
        Assert.Equal(4, session.Audio.Sources.Length);
        Play();
        Assert.Equal(5, session.Audio.Sources.Length);
        // Sixty frames outlast the sounds of 58 frames that do not loop, which frees the first
        // source again.
        session.Run(60);
        Assert.Same(first, session.Audio.Take());
        Assert.Equal(3, ears.Heard.Count(v => v.Loops));
    }

    [Fact]
    public void VolumeAndPitchReachWhatIsPlayingAndLoudIsNeverTooLoud()
    {
        var source = Play(loop: true);
        source.Volume = 1.7f;
        source.Pitch = 0.25f;
        // The 1.7 is cut to 1 on its way to the voice, while the pitch passes unchanged.
        Assert.Equal((1, 0.25f), (ears.Heard[0].Volume, ears.Heard[0].Pitch));
        source.FadeTo(0, 0.5f).OnComplete(source.Stop);
        // The fade takes 30 frames; two more let its completion stop the source.
        session.Run(32);
        Assert.Equal((0, true), (ears.Heard[0].Volume, ears.Heard[0].IsCut));
    }

    [Fact]
    public void AnOldFadeDoesNotTouchTheNextSoundOfTheSource()
    {
        var source = Play();
        source.FadeTo(0, 5).OnComplete(source.Stop);
        // The sound ends after 58 frames, but its fade would last 300. The next 400 frames pass
        // the moment at which the old fade would have silenced and stopped the new sound.
        session.Run(70);
        Assert.Same(source, Play(loop: true));
        session.Run(400);
        Assert.Equal((true, 1), (source.IsPlaying, source.Volume));
    }

    [Fact]
    public void AMissingSoundIsLoggedOnceAndPlaysNothing()
    {
        var source = session.Audio.Take();
        source.Clip = new AudioClip("nothing");
        source.Play();
        source.Play();
        Assert.False(source.IsPlaying);
        // Two attempts, one error line.
        Assert.Single(session.Log.Lines, l => l.Level == LogLevel.Error && l.Text.Contains("nothing"));
    }

    /// <summary>Hears what the game plays.</summary>
    private sealed class Ears : ISoundOutput
    {
        public List<Voice> Heard { get; } = [];

        public ISoundVoice Play(string path, bool loops, float volume, float pitch)
        {
            // Starting values are kept here; later changes by the mixer come through the
            // properties of the returned voice.
            Heard.Add(new Voice(loops) { Volume = volume, Pitch = pitch });
            return Heard[^1];
        }

        public void Dispose() { }
    }

    private sealed class Voice(bool loops) : ISoundVoice
    {
        public bool Loops => loops;
        public float Volume { get; set; }
        public float Pitch { get; set; }
        public bool IsCut { get; private set; }

        public void Stop() => IsCut = true;
    }
}
