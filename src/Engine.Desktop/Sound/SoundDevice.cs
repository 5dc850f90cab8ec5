using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>
/// The machine's sound device. A thread of its own reads, decodes and plays: no sound holds up a frame, and music goes on
/// while the game loads. Where there is no device, or its server ends, the game goes on in silence until there is one.
/// </summary>
public sealed unsafe class SoundDevice : ISoundOutput
{
    private const int MillisecondsBetweenFeeds = 10, MillisecondsBetweenLooks = 3000;

    private readonly ConcurrentQueue<DeviceVoice> arriving = new();
    private readonly List<DeviceVoice> playing = [];
    private readonly Dictionary<string, Effect> effects = [];
    private readonly AutoResetEvent call = new(false);
    private readonly Thread thread;
    private volatile bool isClosing;
    private SDL_AudioDeviceID device;
    private long nextLook;

    public SoundDevice()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "512"u8); // a blow is heard when it is seen
        if (NativeLibrary.TryLoad("libasound.so.2", out var alsa)) SilenceErrors(alsa);
        thread = new Thread(Run) { Name = "Sound", IsBackground = true };
        thread.Start();
    }

    private bool IsOpen => device != 0;

    public ISoundVoice Play(string path, bool loops, float volume, float pitch)
    {
        DeviceVoice voice = loops ? new MusicVoice(path) : new EffectVoice(path, effects);
        (voice.Volume, voice.Pitch) = (volume, pitch);
        arriving.Enqueue(voice);
        call.Set();
        return voice;
    }

    /// <summary>Nobody waits long for a device that does not answer any more.</summary>
    public void Dispose()
    {
        isClosing = true;
        call.Set();
        thread.Join(TimeSpan.FromSeconds(1));
    }

    private void Run()
    {
        while (!isClosing)
        {
            if (Environment.TickCount64 >= nextLook) LookForDevice();
            while (arriving.TryDequeue(out var voice))
            {
                if (!IsOpen && voice is EffectVoice || !voice.Load()) continue;
                if (IsOpen) voice.Enter(device);
                playing.Add(voice);
            }
            playing.RemoveAll(static voice =>
            {
                if (voice.GoOn()) return false;
                voice.Leave();
                return true;
            });
            call.WaitOne(MillisecondsBetweenFeeds);
        }
        Close();
    }

    /// <summary>Opens a device unless there is one that plays.</summary>
    private void LookForDevice()
    {
        nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
        if (IsOpen && HasDevices()) return;
        Close();
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (!IsOpen) return;
        foreach (var voice in playing) voice.Enter(device);
    }

    /// <summary>On a machine without a device ALSA fills the console with complaints at every look.</summary>
    private static void SilenceErrors(nint alsa) =>
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)NativeLibrary.GetExport(alsa, "snd_lib_error_set_handler"))(&Ignore);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore()
    {
    }

    private static bool HasDevices()
    {
        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count > 0;
    }

    /// <summary>Ends the effects; music waits for the next device.</summary>
    private void Close()
    {
        foreach (var voice in playing) voice.Leave();
        playing.RemoveAll(static voice => voice is EffectVoice);
        lock (DesktopWindow.News) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        device = 0;
    }
}
