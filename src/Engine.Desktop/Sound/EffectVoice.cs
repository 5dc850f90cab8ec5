using NVorbis;

namespace Engine.Desktop;

/// <summary>A short sound, decoded as a whole.</summary>
internal sealed record Effect(float[] Samples, int Channels, int Rate);

/// <summary>One playing of a short sound. It is decoded once, for all its playings.</summary>
internal sealed class EffectVoice(string path, Dictionary<string, Effect> effects) : DeviceVoice
{
    private Effect effect = null!;

    protected override int Channels => effect.Channels;
    protected override int Rate => effect.Rate;

    protected override void Read()
    {
        if (effects.TryGetValue(path, out var known))
        {
            effect = known;
            return;
        }
        using var reader = new VorbisReader(path);
        var samples = new float[reader.TotalSamples * reader.Channels];
        for (int read = 0, more; (more = reader.ReadSamples(samples.AsSpan(read))) > 0;) read += more;
        effects[path] = effect = new Effect(samples, reader.Channels, reader.SampleRate);
    }

    protected override void Start()
    {
        Put(effect.Samples);
        Finish();
    }

    protected override bool Feed() => Waiting > 0;
}
