namespace Engine.Desktop;

/// <summary>One playing of a file. The game writes down its wishes, and the thread of the sound device carries them out.</summary>
internal abstract class DeviceVoice : ISoundVoice
{
    private volatile bool isStopped;
    private (float Volume, float Pitch) tuned;

    public float Volume { get; set; }
    public float Pitch { get; set; }

    public void Stop() => isStopped = true;

    /// <summary>Loads the file and starts it. False when it cannot be played.</summary>
    public bool Begin()
    {
        try
        {
            if (!Load()) return false;
        }
        catch (IOException) // nobody on this thread could hear of it, and the game goes on in silence
        {
            return false;
        }
        TuneAsAsked();
        Start();
        return true;
    }

    /// <summary>Carries out what the game has asked for. False when the sound is over.</summary>
    public bool GoOn()
    {
        TuneAsAsked();
        if (!isStopped && Feed()) return true;
        End();
        return false;
    }

    public abstract void End();

    protected abstract bool Load();
    protected abstract void Start();
    protected abstract void Tune(float volume, float pitch);

    /// <summary>Sees to it that the device does not run dry. False at the end of the file.</summary>
    protected abstract bool Feed();

    private void TuneAsAsked()
    {
        if (tuned == (Volume, Pitch)) return;
        tuned = (Volume, Pitch);
        Tune(tuned.Volume, tuned.Pitch);
    }
}
