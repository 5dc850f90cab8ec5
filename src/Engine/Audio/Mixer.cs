namespace Engine;

/// <summary>Plays sounds on sources and keeps their fades, volumes and pitches.</summary>
public sealed class Mixer : IDisposable
{
    internal Mixer(ISoundOutput output) { }

    internal void Advance(float realSeconds) { }

    public void Dispose() { }
}
