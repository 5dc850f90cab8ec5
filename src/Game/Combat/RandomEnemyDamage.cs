/*
 * Deals damage to one given enemy, a random one or all living ones. The latter two take their
 * targets from the player's battle, pass each to DealEffectDamage and call EffectExecuted once per
 * effect, not per target; without a battle or living enemies nobody is hit.
 */
namespace Game;

/// <summary>Damage that relics and lanterns deal in the player's name. It lands with or without a picture.</summary>
public static class RandomEnemyDamage
{
    public static void DealEffectDamage(Player player, Entity? target, int damage, Template? hitEffect)
    {
        if (!target.Exists) return;
        player.DealDamageAsEffect(target, damage);
        // HasDodged is read only after the damage was dealt, so that it speaks of this hit.
        if (hitEffect is not null && !target.HasDodged) target.PlayEffect(hitEffect, 1);
    }

    /// <summary>A relic strikes whoever comes up, and nobody answers it.</summary>
    public static void DealRandomEnemyDamage(Player player, int damage, Template? hitEffect, AudioClip? hitSound)
    {
        if (player.BattleSystem?.AliveEnemies is not { Count: > 0 } enemies) return;
        // Kept for the end: a strike in the midst of a counter-attack leaves the flag true, any
        // other leaves it false.
        var isAnswering = player.isCounterAttack;
        player.isCounterAttack = true;
        var target = Rng.Pick(enemies);
        DealEffectDamage(player, target, damage, hitEffect);
        if (!target.HasDodged) AudioController.PlaySound(hitSound);
        player.EffectExecuted();
        player.isCounterAttack = isAnswering;
    }

    public static void DealDamageToAllEnemies(Player player, int damage, Template? hitEffect, AudioClip? hitSound = null)
    {
        if (player.BattleSystem?.AliveEnemies is { Count: > 0 } enemies)
        {
            foreach (var enemy in enemies) DealEffectDamage(player, enemy, damage, hitEffect);
            // One sound for the whole blow, however many were hit or dodged.
            AudioController.PlaySound(hitSound);
            player.EffectExecuted();
        }
        player.isCounterAttack = false;
    }
}
