/*
 * Makes its damage from the ShieldPoint of the user or of the target, as damageSourceType says,
 * with value as the percentage.
 */
namespace Game;

/// <summary>Strikes with a share of somebody's shield.</summary>
public sealed class ShieldDamageBurstEffect : AttackEffect
{
    private int gained;

    /// <summary>Whose shield counts.</summary>
    public eTargetType damageSourceType { get; init; }

    public override string? DeckDescKey => damageSourceType == eTargetType.Self ? "Deck_ShieldDamageBurst_Player" : "Deck_ShieldDamageBurst_Enemy";

    public override string description => WardText.WithGain(base.description, gained);

    protected override void Gain(int damage, int shield) => gained += damage;

    protected override void Initialise(WardUse use)
    {
        base.Initialise(use);
        if (Damage > 0) Source(use)?.PlayEffect(Gains.ShellToBlow, 1);
    }

    /// <summary>
    /// With a value of 50 and a shield of 30 the roll starts from 15; GainedDamage is added after
    /// the roll, so a critical does not raise it. A missing source counts as a shield of 0.
    /// </summary>
    protected override int GetDamageAmount(WardUse use) =>
        RollCritical(use.User, Rounding.RoundAway(value / 100f * (Source(use)?.ShieldPoint ?? 0))) + use.GainedDamage;

    private Entity? Source(WardUse use) => damageSourceType == eTargetType.Self ? use.User : GetTarget(use.Rivals);

    public enum eTargetType { Self, Target }
}
