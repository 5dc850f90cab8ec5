namespace Game;

/// <summary>One flash of a relic icon.</summary>
public sealed class RelicEffectIcon : Component
{
    public float duration { get; init; } = 1.5f;
    public float activeSize { get; init; } = 1.5f;

    public void Play(Picture icon, Action? onComplete) => throw new NotImplementedException();
}
