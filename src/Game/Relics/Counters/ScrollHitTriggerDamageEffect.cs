/*
 * Deals damage through RandomEnemyDamage whenever the base class calls Reward for the collected
 * wards.
 */
namespace Game;

/// <summary>Every so many collected wards, damage to some enemy.</summary>
public sealed class ScrollHitTriggerDamageEffect : WardsInBattleEffect
{
    public int damage { get; init; }
    public Template? hitEffect { get; init; }
    public AudioClip? hitSound { get; init; }

    protected override void Reward()
    {
        // With no battle or no living enemy, the icon stays still too.
        if (player!.BattleSystem is not { AliveEnemies.Count: > 0 }) return;
        PlayRelicIconEffect();
        RandomEnemyDamage.DealRandomEnemyDamage(player, damage, hitEffect, hitSound);
    }
}
