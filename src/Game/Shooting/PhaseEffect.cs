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

    public void SpawnEffect(Vector2 spawnPoint, ref float waitTime)
    {
        if (prefab is null || phase == eEffectPhase.Projectile) return;
        if (lifeTime > 0) waitTime = lifeTime;
        var effect = Pools.Take(prefab, spawnPoint);
        (effect.Get<SortingGroup>() ?? effect.Add(new SortingGroup())).SortingLayer = SortingLayers.Entity;
        Pools.Return(effect, waitTime);
    }

    public void PlayAudioClip()
    {
        if (audioClips.Length > 0) AudioController.PlaySound(AudioController.GetRandomClip(audioClips));
    }
}

/// <summary>The phases of an action that can be seen or heard.</summary>
public enum eEffectPhase { Cast, Launch, Projectile, Hit }
