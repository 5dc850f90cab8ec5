/*
 * Decides at the start of each use between one target and two, and lets the base prepare and run
 * the strike with the pattern chosen.
 */
namespace Game;

/// <summary>Strikes a second enemy after something was broken this turn.</summary>
public sealed class ObstacleDestroyBonusAttackEffect : AttackEffect
{
    /// <summary>
    /// Holds the choice of the latest Initialise; StrikeCount reads it.
    /// </summary>
    private bool strikesTwice;

    /// <summary>Only shown in the text.</summary>
    public int bonusDamage { get; set; } = 5;

    public override string? DeckDescKey => "Deck_ObstacleDestroyBonusAttack";
    public override string description => Describe(value, bonusDamage);
    public override int StrikeCount => strikesTwice ? 2 : 1;

    protected override void Gain(int damage, int shield)
    {
        value += damage;
        bonusDamage += damage;
    }

    protected override void Initialise(WardUse use)
    {
        strikesTwice = use.User.BattleSystem is { WasObjectDestroyedThisTurn: true };
        // Must come before the base call, which hooks OnCompleteHit to the current pattern; one
        // set later would not report its end.
        HitPattern = strikesTwice ? new RandomTargetDelayHit() : new SingleHit();
        base.Initialise(use);
    }
}
