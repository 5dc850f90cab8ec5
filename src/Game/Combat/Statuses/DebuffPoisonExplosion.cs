namespace Game;

/// <summary>Strikes another enemy with a share of the bearer's poison when the bearer dies.</summary>
public sealed class DebuffPoisonExplosion : DebuffPoisonSpread
{
    public Template? poisonExplosionEffectObj { get; init; }
    public AudioClip? poisonExplosionEffectSound { get; init; }

    protected override void Reach(Enemy enemy, int share)
    {
        PlayEffectOn(enemy, poisonExplosionEffectObj, poisonExplosionEffectSound);
        enemy.TakeDamage(share, attacker: null);
    }
}
