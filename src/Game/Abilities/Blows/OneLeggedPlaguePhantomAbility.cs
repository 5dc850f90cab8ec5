/*
 * Supplies the burst of its base class with a blast to show, a text for the plan and the harm
 * itself, where ToxicCount feeds both text and poison.
 */
namespace Game;

/// <summary>Bursts, and leaves the player poisoned.</summary>
public sealed class OneLeggedPlaguePhantomAbility : BurstingAbility
{
    public int ToxicCount { get; init; } = 7;

    protected override Template Blast => Bursts.Fever;

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.ToxicSelfDestruction, "ToxicSelfDestruction", ToxicCount);

    protected override void HurtPlayer() => Player.ApplyPoisonDamage(ToxicCount);
}
