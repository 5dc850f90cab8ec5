/*
 * Checks how `AudioController` shares out, mixes and fades sounds, by looking at the audio sources
 * of a running game. xUnit creates the class anew for each test, so each starts with its own
 * `game` and `Dispose` ends it.
 */
namespace Game.Tests;

public class AudioTests : IDisposable
{
    private static readonly AudioClip Clip = new("battle");

    private readonly PlayedGame game = new(() => _ = GameDataManager.instance);

    /// <summary>
    /// A new snapshot at each read, in the order of the sources.
    /// </summary>
    private AudioSource[] Playing => [.. game.Session.Audio.Sources.ToArray().Where(source => source.IsPlaying)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void AsManySoundsAsAskedForPlayAtOnce()
    {
        for (var count = 1; count <= 5; count++) AudioController.PlaySound(Clip);
        Assert.Equal(5, Playing.Length);
        Assert.Equal(5, game.Session.Audio.Sources.Length);
    }

    /// <summary>Equal sounds that begin together are one sound to the ear. Others, and the next one, are as loud as ever.</summary>
    [Fact]
    public void ManyAtOnceAreNoLouderThanTwo()
    {
        for (var count = 1; count <= 5; count++) AudioController.PlaySound(Clip);
        Assert.InRange(Playing.Sum(static source => source.Volume), 1.5f, 2);
        AudioController.PlaySound(new("map"));
        Assert.Equal(1, Playing[^1].Volume);
        // One frame later the same clip no longer counts as beginning together with the others, so
        // it gets full volume although they still play.
        game.RunFrames(1);
        AudioController.PlaySound(Clip);
        Assert.Equal(1, Playing[^1].Volume);
    }

    [Fact]
    public void AFadeEndsItsOwnSoundAndNoOther()
    {
        AudioController.PlaySound(Clip, time: 2);
        var fading = Playing.Single();
        game.Run(1);
        Assert.InRange(fading.Volume, 0.01f, 0.9f);

        // Taken for another sound before its time, the source forgets the fade.
        fading.Stop();
        AudioController.PlaySound(Clip);
        Assert.Same(fading, Playing.Single());
        // Together with the first second this passes the two seconds of the old fade, which would
        // have silenced the source by now.
        game.Run(1.5f);
        Assert.Equal((true, 1f), (fading.IsPlaying, fading.Volume));

        AudioController.PlaySound(Clip, time: 2);
        game.Run(2.1f);
        // The fading sound took another source and has ended; the first one plays on.
        Assert.Same(fading, Playing.Single());
    }

    [Fact]
    public void VolumesAndPitchesReachWhatPlaysAlready()
    {
        AudioController.PlaySound(Clip, volumePercentage: 0.5f, pitch: 2);
        var source = Playing.Single();
        AudioController.SetVolume(0.5f);
        AudioController.SetEffectVolume(0.4f);
        // 0.5 times 0.4. The two settings of 0.5 do not multiply with each other, which would give
        // 0.1.
        Assert.Equal(0.2f, source.Volume, 0.001f);
        AudioController.SetGlobalPitch(0);
        // Going through 0 must not lose the sound's own pitch: 2 times 0.5 times 0.5 gives the 0.5
        // expected below.
        AudioController.SetGlobalPitch(0.5f);
        AudioController.SetEclipsingTerrorPitch(0.5f);
        Assert.Equal(0.5f, source.Pitch, 0.001f);
        AudioController.DOGlobalPitch(1, 0.5f);
        game.Run(0.6f);
        Assert.Equal(1, source.Pitch, 0.001f);
    }

    /// <summary>Nobody hears two for longer than that, not even who stops the game meanwhile.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void ANewPieceOfMusicOverlapsTheFadeOfTheOld(float speed)
    {
        // At speed 0 game time stands still, and the old piece must fade out all the same.
        Time.Claim(TimeRank.Settings, speed, GameDataManager.instance);
        AudioController.PlayMusic(eMusicType.Map);
        AudioController.ReleaseMusic();
        AudioController.PlayMusic(eMusicType.Battle);
        Assert.Equal(["map", "battle"], Playing.Select(source => source.Clip!.Name));
        game.Run(1);
        Assert.Equal(["battle"], Playing.Select(source => source.Clip!.Name));
    }
}
