using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>One playing of a file. The game writes down its wishes, and the thread of the sound device carries them out.</summary>
internal abstract unsafe class DeviceVoice : ISoundVoice
{
    /// <summary>What a voice at full volume takes of the device's range: the rest is for those that sound with it.</summary>
    private const float Share = 0.6875f;

    private SDL_AudioStream* stream;
    private volatile bool isStopped;
    private (float Volume, float Pitch) tuned;

    public float Volume { get; set; }
    public float Pitch { get; set; }

    public void Stop() => isStopped = true;

    /// <summary>Reads the file. False when it cannot be played: nobody on this thread could hear of it, and the game goes on in silence.</summary>
    public bool Load()
    {
        try
        {
            Read();
            return true;
        }
        catch (Exception fault) when (fault is IOException or ArgumentException)
        {
            return false;
        }
    }

    /// <summary>Sounds from now on, or goes on where another device was lost.</summary>
    public void Enter(SDL_AudioDeviceID device)
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = Rate };
        stream = SDL_CreateAudioStream(&form, &form);
        TuneAsAsked();
        Start();
        SDL_BindAudioStream(device, stream);
    }

    public void Leave()
    {
        SDL_DestroyAudioStream(stream);
        stream = null;
        tuned = default;
    }

    /// <summary>Carries out what the game has asked for. False when the sound is over.</summary>
    public bool GoOn()
    {
        if (isStopped) return false;
        if (stream is null) return true; // it waits for a device
        TuneAsAsked();
        return Feed();
    }

    protected abstract int Channels { get; }
    protected abstract int Rate { get; }

    /// <summary>How many samples the device has not taken yet.</summary>
    protected int Waiting => SDL_GetAudioStreamQueued(stream) / sizeof(float);

    protected abstract void Read();
    protected abstract void Start();

    /// <summary>Sees to it that the device does not run dry. False at the end of the file.</summary>
    protected abstract bool Feed();

    protected void Put(ReadOnlySpan<float> samples)
    {
        fixed (float* first = samples) SDL_PutAudioStreamData(stream, (nint)first, samples.Length * sizeof(float));
    }

    /// <summary>Nothing more will come.</summary>
    protected void Finish() => SDL_FlushAudioStream(stream);

    private void TuneAsAsked()
    {
        if (tuned == (Volume, Pitch)) return;
        tuned = (Volume, Pitch);
        SDL_SetAudioStreamGain(stream, tuned.Volume * Share);
        SDL_SetAudioStreamFrequencyRatio(stream, tuned.Pitch);
    }
}
