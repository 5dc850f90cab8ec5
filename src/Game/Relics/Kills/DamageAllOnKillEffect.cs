/*
 * Each enemy death starts its own delayed burst of damage to all enemies, in the player's name.
 */
namespace Game;

/// <summary>Whenever an enemy dies, it hurts all others.</summary>
public sealed class DamageAllOnKillEffect : BaseRelicEffect
{
    public int damageAmount { get; init; }
    public Template? hitEffect { get; init; }
    public AudioClip? hitSound { get; init; }
    public float delay { get; init; } = 0.2f;

    protected override void Join(Player player) => player.BattleSystem?.OnEnemyDied += OnEnemyDied;

    protected override void Leave(Player player) => player.BattleSystem?.OnEnemyDied -= OnEnemyDied;

    private void OnEnemyDied()
    {
        PlayRelicIconEffect();
        player!.Act(Burst());
    }

    private Steps Burst()
    {
        // Stays open until the steps end, so the action spans the wait as well as the damage.
        using var action = player!.BeginAction();
        yield return Wait.Seconds(delay);
        var isAnswering = player.isCounterAttack; // with another blow that is still on its way
        player.isCounterAttack = true;
        RandomEnemyDamage.DealDamageToAllEnemies(player, damageAmount, hitEffect, hitSound);
        // Puts back what was found instead of false: if another blow had set the flag, it stays
        // true.
        player.isCounterAttack = isAnswering;
    }
}
