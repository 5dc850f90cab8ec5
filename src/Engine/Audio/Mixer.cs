using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The sources of the game's sound. There are as many as ever played at once.</summary>
public sealed class Mixer : IDisposable
{
    private const int FirstSources = 4;

    private readonly Session session;
    private readonly List<AudioSource> sources = [];
    private readonly Dictionary<string, (string Path, float Length)?> files = [];

    internal Mixer(Session session, ISoundOutput output)
    {
        (this.session, Output) = (session, output);
        for (var i = 0; i < FirstSources; i++) sources.Add(new AudioSource(this));
    }

    public ReadOnlySpan<AudioSource> Sources => CollectionsMarshal.AsSpan(sources);

    /// <summary>Everything plays on, and nobody hears it.</summary>
    public bool IsMuted
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var source in sources) source.VolumeChanged();
        }
    }

    internal ISoundOutput Output { get; }

    /// <summary>The first source that is at rest, without the fades of its last sound.</summary>
    public AudioSource Take()
    {
        var source = sources.Find(static s => !s.IsPlaying);
        if (source is null) sources.Add(source = new AudioSource(this));
        session.Tweens.KillAllOf(source);
        return source;
    }

    public bool Has(AudioClip clip) => File.Exists(PathOf(clip));

    /// <summary>The file of a clip and its length in seconds. One that is missing or damaged is logged once.</summary>
    internal (string Path, float Length)? Find(AudioClip clip)
    {
        if (files.TryGetValue(clip.Name, out var known)) return known;
        try
        {
            return files[clip.Name] = (PathOf(clip), OggFile.SecondsOf(PathOf(clip)));
        }
        catch (Exception fault)
        {
            session.Log.Error($"[Audio] The sound \"{clip.Name}\" cannot be played: {fault.Message}");
            return files[clip.Name] = null;
        }
    }

    internal void Advance(float realSeconds)
    {
        foreach (var source in sources) source.Advance(realSeconds);
    }

    public void Dispose()
    {
        foreach (var source in sources) source.Stop();
        Output.Dispose();
    }

    private string PathOf(AudioClip clip) => Path.Combine(session.Platform.ContentFolder, "audio", clip.Name + ".ogg");
}
