using Engine.Desktop;

namespace Desktop.Tests;

public class SoundDeviceTests
{
    private const int Round = PacedSpeaker.Rate / 2;

    /// <summary>Half a second in which no moment is like another: a gap, a click or a lost sample makes a round differ from the one before.</summary>
    private static readonly string Sweep = Path.Combine(AppContext.BaseDirectory, "Sound", "sweep.ogg");

    [Fact]
    public void MusicBeginsAgainWithoutASeamAndEffectsSoundOverIt()
    {
        if (!OperatingSystem.IsLinux()) return;
        using var speaker = new PacedSpeaker();
        using var device = SoundDevice.Open();
        Assert.IsType<SoundDevice>(device);
        device.Play("gone.ogg", loops: false, volume: 1, pitch: 1); // nor does a file that cannot be read stop the others
        speaker.Listen();
        device.Play(Sweep, loops: true, volume: 0.5f, pitch: 1);
        speaker.WaitFor(seconds: 1.3f);
        var effectStart = speaker.Heard.Length;
        device.Play(Sweep, loops: false, volume: 0.5f, pitch: 1);
        speaker.WaitFor(seconds: 1);

        var heard = speaker.Heard;
        var musicStart = Array.FindIndex(heard, static s => s != 0);
        var round = heard.AsSpan(musicStart + Round, Round).ToArray();
        Assert.InRange(round.Max(), 0.1f, 0.15f);
        Assert.InRange(Difference(musicStart + Round, effectStart), 0, 0.0005f);
        Assert.InRange(Difference(effectStart, heard.Length), 0.1f, 0.15f);
        Assert.InRange(Difference(heard.Length - Round / 10, heard.Length), 0, 0.0005f);

        float Difference(int from, int to) => Enumerable.Range(from, to - from).Max(i => Math.Abs(heard[i] - round[(i - musicStart) % Round]));
    }
}
