namespace Game;

/// <summary>Passes a share of the bearer's poison to another enemy when the bearer dies.</summary>
public sealed class DebuffPoisonContagion : DebuffPoisonSpread
{
    public Template? poisonContagionEffectObj { get; init; }
    public AudioClip? poisonContagionEffectSound { get; init; }

    protected override void Reach(Enemy enemy, int share)
    {
        enemy.EnqueueStatusGiveEffect(poisonContagionEffectObj, poisonContagionEffectSound, GiveEffectDespawnTime, 0.1f);
        enemy.ApplyPoisonDamage(share);
    }
}
