namespace Game;

/// <summary>Small things that many subjects need.</summary>
public static class Util
{
    /// <summary>Hours, minutes and seconds, each of two digits or more.</summary>
    public static string FormatTime(float seconds) => throw new NotImplementedException();

    /// <summary>Lets a collider ignore some layers, or meet them again.</summary>
    public static void SetExcludeLayer(Collider collider, int layerMask, bool isExclude) =>
        collider.ExcludedLayers = isExclude ? collider.ExcludedLayers | layerMask : collider.ExcludedLayers & ~layerMask;

    /// <summary>Plays the sound of a phase: the custom set's own, else the usual one.</summary>
    public static void PlayEffectSound(EffectSet? defaultSet, EffectSet? customSet, eEffectPhase phase)
    {
        if (customSet?.TryPlaySound(phase) != true) defaultSet?.TryPlaySound(phase);
    }

    /// <summary>Shows the effect of a phase: the custom set's own, else the usual one.</summary>
    public static void SpawnEffect(EffectSet? defaultSet, EffectSet? customSet, eEffectPhase phase, Vector2 spawnPoint, ref float waitTime)
    {
        if (customSet?.TrySpawnEffect(phase, spawnPoint, ref waitTime) != true) defaultSet?.TrySpawnEffect(phase, spawnPoint, ref waitTime);
    }
}
