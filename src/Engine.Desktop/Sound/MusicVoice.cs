using NVorbis;

namespace Engine.Desktop;

/// <summary>One playing of a piece of music, which is decoded while it is heard and begins again without a gap.</summary>
internal sealed class MusicVoice(string path) : DeviceVoice
{
    /// <summary>So much is decoded ahead, in seconds: on a busy machine the thread may wait long for its turn.</summary>
    private const float Ahead = 1;

    private readonly float[] piece = new float[4096];
    private byte[] file = [];
    private VorbisReader reader = null!;

    protected override int Channels => reader.Channels;
    protected override int Rate => reader.SampleRate;

    protected override void Read()
    {
        file = File.ReadAllBytes(path);
        Begin();
    }

    protected override void Start() => Feed();

    protected override bool Feed()
    {
        while (Waiting < Ahead * Rate * Channels)
        {
            var count = reader.ReadSamples(piece);
            if (count == 0) Begin();
            else Put(piece.AsSpan(0, count));
        }
        return true;
    }

    /// <summary>A new reader each time: one that is sent back to the start leaves out the last samples of the next round.</summary>
    private void Begin() => reader = new VorbisReader(new MemoryStream(file), closeOnDispose: false);
}
