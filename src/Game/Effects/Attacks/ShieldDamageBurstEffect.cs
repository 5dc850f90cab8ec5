namespace Game;

/// <summary>Strikes with a share of somebody's shield.</summary>
public sealed class ShieldDamageBurstEffect : AttackEffect
{
    private int gained;

    /// <summary>Whose shield counts.</summary>
    public eTargetType damageSourceType { get; init; }

    public override string? DeckDescKey => damageSourceType == eTargetType.Self ? "Deck_ShieldDamageBurst_Player" : "Deck_ShieldDamageBurst_Enemy";

    public override string description => gained == 0 ? base.description : $"{base.description} ({gained:+0;-0})";

    protected override void Gain(int damage, int shield) => gained += damage;

    protected override int GetDamageAmount(WardUse use)
    {
        var source = damageSourceType == eTargetType.Self ? use.User : GetTarget(use.Rivals);
        return RollCritical(use.User, Rounding.RoundAway(value / 100f * (source?.ShieldPoint ?? 0))) + use.GainedDamage;
    }

    public enum eTargetType { Self, Target }
}
