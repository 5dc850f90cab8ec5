namespace Playtest;

/// <summary>Gives the particles of a shared template a picture of their own.</summary>
public sealed class ParticleTextureChanger : Component
{
    public required Picture newTexture { get; init; }

    protected override void OnStart() => Object.Get<Particles>()?.Pictures = [newTexture];
}
