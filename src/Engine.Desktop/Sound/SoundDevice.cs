using System.Collections.Concurrent;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The machine's sound device. A thread of its own reads, decodes and plays: no sound holds up a frame, and music goes on
/// while the game loads.
/// </summary>
public sealed class SoundDevice : ISoundOutput
{
    private const int MillisecondsBetweenFeeds = 10;

    /// <summary>Samples that are decoded ahead for each piece of music, twice: about a third of a second.</summary>
    private const int SamplesAhead = 8192;

    private readonly ConcurrentQueue<DeviceVoice> arriving = new();
    private readonly List<DeviceVoice> playing = [];
    private readonly Dictionary<string, Sound> effects = [];
    private readonly AutoResetEvent call = new(false);
    private readonly Thread thread;
    private volatile bool isClosing;

    private SoundDevice()
    {
        Raylib.SetAudioStreamBufferSizeDefault(SamplesAhead);
        thread = new Thread(Run) { Name = "Sound", IsBackground = true };
        thread.Start();
    }

    /// <summary>Opens the device. Where there is none, the game goes on in silence.</summary>
    public static ISoundOutput Open()
    {
        Raylib.InitAudioDevice();
        return Raylib.IsAudioDeviceReady() ? new SoundDevice() : new SilentOutput();
    }

    public ISoundVoice Play(string path, bool loops, float volume, float pitch)
    {
        DeviceVoice voice = loops ? new MusicVoice(path) : new EffectVoice(path, effects);
        (voice.Volume, voice.Pitch) = (volume, pitch);
        arriving.Enqueue(voice);
        call.Set();
        return voice;
    }

    public void Dispose()
    {
        isClosing = true;
        thread.Join();
        Raylib.CloseAudioDevice();
        call.Dispose();
    }

    private void Run()
    {
        while (!isClosing)
        {
            call.WaitOne(MillisecondsBetweenFeeds);
            while (arriving.TryDequeue(out var voice))
                if (voice.Begin()) playing.Add(voice);
            playing.RemoveAll(static v => !v.GoOn());
        }
        foreach (var voice in playing) voice.End();
        foreach (var effect in effects.Values) Raylib.UnloadSound(effect);
    }
}
