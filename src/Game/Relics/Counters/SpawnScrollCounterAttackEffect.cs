namespace Game;

/// <summary>Every so many wards that come, damage to some enemy.</summary>
public sealed class SpawnScrollCounterAttackEffect : WardsSpawnedEffect
{
    public int damage { get; init; }
    public Template? hitEffect { get; init; }

    protected override void Reward()
    {
        if (player!.BattleSystem is not { AliveEnemies.Count: > 0 }) return;
        PlayRelicIconEffect();
        player.isCounterAttack = true;
        RandomEnemyDamage.DealRandomEnemyDamage(player, damage, hitEffect, 1);
    }
}
