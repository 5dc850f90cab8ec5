/*
 * Gives the attack a RandomTargetDelayHit, and lets targetCount set the number of strikes.
 */
namespace Game;

/// <summary>Strikes several times, each time whoever comes up.</summary>
public sealed class RandomAttackEffect : AttackEffect
{
    public RandomAttackEffect() => HitPattern = new RandomTargetDelayHit();

    public int targetCount { get; init; }

    public override string? DeckDescKey => "Deck_Random_Target_Attack";
    /// <summary>
    /// With SequentialShootPattern each of the StrikeCount projectiles brings StrikeCount strikes
    /// of its own, so a targetCount of 3 reads 9.
    /// </summary>
    public override string description => Describe(value, shootPattern is SequentialShootPattern ? StrikeCount * StrikeCount : StrikeCount);
    public override bool AllowPierceBuff => false;
    public override int StrikeCount => targetCount;
}
