using Raylib_cs;

namespace Engine.Desktop;

/// <summary>One playing of a piece of music, which is decoded while it is heard and begins again without a gap.</summary>
internal sealed class MusicVoice(string path) : DeviceVoice
{
    private byte[] file = [];
    private Music music;

    public override void End() => Raylib.UnloadMusicStream(music);

    protected override unsafe bool Load()
    {
        using (var source = File.OpenRead(path))
        {
            file = GC.AllocateUninitializedArray<byte>((int)source.Length, pinned: true); // the decoder reads from it until the end
            source.ReadExactly(file);
        }
        fixed (byte* start = file)
        fixed (byte* kind = ".ogg\0"u8) music = Raylib.LoadMusicStreamFromMemory((sbyte*)kind, start, file.Length);
        music.Looping = true;
        return Raylib.IsMusicValid(music);
    }

    protected override void Start()
    {
        Raylib.PlayMusicStream(music);
        Feed();
    }

    protected override void Tune(float volume, float pitch)
    {
        Raylib.SetMusicVolume(music, volume);
        Raylib.SetMusicPitch(music, pitch);
    }

    protected override bool Feed()
    {
        Raylib.UpdateMusicStream(music);
        return true;
    }
}
