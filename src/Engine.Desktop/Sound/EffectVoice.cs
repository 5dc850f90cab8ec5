using Raylib_cs;

namespace Engine.Desktop;

/// <summary>One playing of a short sound. The sound is decoded once, and all its playings share the samples.</summary>
internal sealed class EffectVoice(string path, Dictionary<string, Sound> effects) : DeviceVoice
{
    private Sound sound;

    public override void End() => Raylib.UnloadSoundAlias(sound);

    protected override bool Load()
    {
        if (!effects.TryGetValue(path, out var effect))
        {
            var wave = Raylib.LoadWaveFromMemory(".ogg", File.ReadAllBytes(path));
            effects[path] = effect = Raylib.LoadSoundFromWave(wave);
            Raylib.UnloadWave(wave);
        }
        if (!Raylib.IsSoundValid(effect)) return false;
        sound = Raylib.LoadSoundAlias(effect);
        return true;
    }

    protected override void Start() => Raylib.PlaySound(sound);

    protected override void Tune(float volume, float pitch)
    {
        Raylib.SetSoundVolume(sound, volume);
        Raylib.SetSoundPitch(sound, pitch);
    }

    protected override bool Feed() => Raylib.IsSoundPlaying(sound);
}
