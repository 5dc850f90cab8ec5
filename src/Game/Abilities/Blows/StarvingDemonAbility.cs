/*
 * Supplies the burst of its base class with one number, BombDamage: given raw as the blow and to
 * the attack, but passed through EnemyComputeDamage for the text.
 */
namespace Game;

/// <summary>Bursts, and strikes the player with it.</summary>
public sealed class StarvingDemonAbility : BurstingAbility
{
    public int BombDamage { get; init; } = 22;

    protected override Template Blast => Bursts.Bowl;

    public override int? GetBlow(int step) => BombDamage;
    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.SelfDestruction, "SelfDestruction", _selfEnemy.EnemyComputeDamage(BombDamage));

    protected override void HurtPlayer() => _selfEnemy.Attack(Player, BombDamage);
}
