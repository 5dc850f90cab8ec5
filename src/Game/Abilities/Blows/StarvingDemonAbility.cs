namespace Game;

/// <summary>Bursts, and strikes the player with it.</summary>
public sealed class StarvingDemonAbility : BurstingAbility
{
    public int BombDamage { get; init; } = 22;

    protected override Template Blast => Bursts.Bowl;

    private int Damage => _selfEnemy.EnemyComputeDamage(BombDamage);

    public override bool IsAttack(int step) => true;
    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.SelfDestruction, "SelfDestruction", Damage);
    public override void AbilityComputeState(UIEntityBuffItem item) => item.SetValueText(Damage, BombDamage);

    protected override void HurtPlayer() => _selfEnemy.Attack(Player, BombDamage);
}
