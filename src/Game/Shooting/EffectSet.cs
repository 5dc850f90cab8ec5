namespace Game;

/// <summary>
/// The pictures and sounds of one action, by its phases. Those in <c>families.json</c> have names: wards that strike alike name the same one.
/// </summary>
public sealed class EffectSet : Definition
{
    /// <summary>Effects of these kinds are answered like this, unless they or their ward name something else.</summary>
    public IReadOnlyList<Type> Answers { get; init; } = [];

    public List<PhaseEffect> phaseEffects { get; init; } = [];

    /// <summary>The effect of a phase; the later one when the list names a phase twice.</summary>
    public PhaseEffect? TryGet(eEffectPhase phase)
    {
        for (var i = phaseEffects.Count - 1; i >= 0; i--)
            if (phaseEffects[i].phase == phase) return phaseEffects[i];
        return null;
    }

    /// <summary>Shows the effect of a phase, if there is one. An effect with a lifetime of its own makes it the caller's waiting time.</summary>
    public bool TrySpawnEffect(eEffectPhase phase, Vector2 spawnPoint, ref float waitTime) =>
        TryGet(phase) is { } effect && effect.SpawnEffect(spawnPoint, ref waitTime);

    public bool TryPlaySound(eEffectPhase phase) => TryGet(phase) is { } effect && effect.PlayAudioClip();
}
