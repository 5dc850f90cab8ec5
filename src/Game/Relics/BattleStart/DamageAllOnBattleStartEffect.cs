namespace Game;

/// <summary>Strikes every enemy at the start of a battle.</summary>
public sealed class DamageAllOnBattleStartEffect : LendableStartEffect
{
    public int damageAmount { get; init; }
    public Template? hitEffect { get; init; }
    public AudioClip? hitSound { get; init; }

    public override void ApplyEffect()
    {
        player!.isCounterAttack = true;
        RandomEnemyDamage.DealDamageToAllEnemies(player, damageAmount, hitEffect, hitSound);
    }
}
