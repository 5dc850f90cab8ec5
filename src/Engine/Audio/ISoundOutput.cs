namespace Engine;

/// <summary>What makes the sound heard.</summary>
public interface ISoundOutput : IDisposable
{
    /// <summary>Begins to play a file from its start. One file may sound several times at once.</summary>
    ISoundVoice Play(string path, bool loops, float volume, float pitch);
}

/// <summary>One playing of a file. It ends by itself unless it loops.</summary>
public interface ISoundVoice
{
    float Volume { set; }
    float Pitch { set; }

    void Stop();
}

/// <summary>No sound device: everything plays as long as it would, and nobody hears it.</summary>
public sealed class SilentOutput : ISoundOutput, ISoundVoice
{
    float ISoundVoice.Volume { set { } }
    float ISoundVoice.Pitch { set { } }

    public ISoundVoice Play(string path, bool loops, float volume, float pitch) => this;
    public void Stop() { }
    public void Dispose() { }
}
