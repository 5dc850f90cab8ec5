using System.Runtime.InteropServices;
using Engine.Desktop;
using static SDL.SDL3;

namespace Desktop.Tests;

/// <summary>The device writes what it plays into a file, as fast as a loudspeaker would take it.</summary>
public sealed class SoundDeviceTests : IDisposable
{
    private const int Rate = 44100, Round = Rate / 2;

    /// <summary>Half a second in which no moment is like another: a gap, a click or a lost sample makes a round differ from the one before.</summary>
    private static readonly string Sweep = Path.Combine(AppContext.BaseDirectory, "Sound", "sweep.ogg");

    private readonly string file = Path.GetTempFileName();

    /// <summary>The left channel.</summary>
    private float[] Heard
    {
        get
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            var bytes = new byte[stream.Length / 4 * 4];
            stream.ReadExactly(bytes);
            return [.. MemoryMarshal.Cast<byte, short>(bytes).ToArray().Where(static (_, i) => i % 2 == 0).Select(static s => s / 32768f)];
        }
    }

    public void Dispose()
    {
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        File.Delete(file);
    }

    [Fact]
    public void MusicWaitsForADeviceBeginsAgainWithoutASeamAndEffectsSoundOverIt()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "none");
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        using var device = new SoundDevice();
        device.Play("gone.ogg", loops: true, volume: 1, pitch: 1); // a file that cannot be read does not stop the others
        device.Play(Sweep, loops: false, volume: 1, pitch: 1); // what nobody could hear is not made up for
        device.Play(Sweep, loops: true, volume: 0.5f, pitch: 1);
        Thread.Sleep(200);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk");
        WaitFor(seconds: 1.3f);
        var effectStart = Heard.Length;
        device.Play(Sweep, loops: false, volume: 0.5f, pitch: 1);
        WaitFor(seconds: 1);

        var heard = Heard;
        var musicStart = Array.FindIndex(heard, static s => s != 0);
        var round = heard.AsSpan(musicStart + Round, Round).ToArray();
        Assert.InRange(round.Max(), 0.1f, 0.15f);
        Assert.InRange(Difference(musicStart, effectStart), 0, 0.0005f);
        Assert.InRange(Difference(effectStart, heard.Length), 0.1f, 0.15f);
        Assert.InRange(Difference(heard.Length - Round / 10, heard.Length), 0, 0.0005f);

        float Difference(int from, int to) => Enumerable.Range(from, to - from).Max(i => Math.Abs(heard[i] - round[(i - musicStart) % Round]));
    }

    /// <summary>Waits until so much more has been heard, however long a busy machine takes for it.</summary>
    private void WaitFor(float seconds)
    {
        var enough = Heard.Length + seconds * Rate;
        Assert.True(SpinWait.SpinUntil(() => Heard.Length >= enough, TimeSpan.FromSeconds(30)));
    }
}
