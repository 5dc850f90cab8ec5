namespace Game;

/// <summary>Picture and sound of one phase of an action.</summary>
public sealed class PhaseEffect
{
    public eEffectPhase phase { get; init; }

    /// <summary>The effect; for <see cref="eEffectPhase.Projectile"/> the projectile itself.</summary>
    public Template? prefab { get; init; }

    /// <summary>One of them is heard, at random.</summary>
    public AudioClip[] audioClips { get; init; } = [];

    /// <summary>Seconds until the effect has gone; 0 means as long as the caller waits.</summary>
    public float lifeTime { get; init; }
    public int sortingLayer { get; init; } = SortingLayers.Entity;

    public bool HasAudioClips => audioClips.Length > 0;

    public bool SpawnEffect(Vector2 spawnPoint, ref float waitTime)
    {
        if (prefab is null || phase == eEffectPhase.Projectile) return false;
        if (lifeTime > 0) waitTime = lifeTime;
        var effect = Pools.Take(prefab, spawnPoint);
        (effect.Get<SortingGroup>() ?? effect.Add(new SortingGroup())).SortingLayer = sortingLayer;
        Pools.Return(effect, waitTime);
        return true;
    }

    /// <summary>Plays one of the sounds; false when there is none.</summary>
    public bool PlayAudioClip()
    {
        if (!HasAudioClips) return false;
        AudioController.PlaySound(OverlapAudioClip(null));
        return true;
    }

    /// <summary>One of the sounds, or the given one where there is none.</summary>
    public AudioClip? OverlapAudioClip(AudioClip? clip) => HasAudioClips ? AudioController.GetRandomClip(audioClips) : clip;
}

/// <summary>The phases of an action that can be seen or heard.</summary>
public enum eEffectPhase { Cast, Launch, Projectile, Hit, Excute }
