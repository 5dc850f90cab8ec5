namespace Game;

/// <summary>Stronger after enough bounces, and after something was broken; never critical. All that is the player's: an enemy strikes plainly.</summary>
public sealed class BounceObstacleBonusAttackEffect : AttackEffect
{
    public int bounceCountThreshold { get; init; } = 3;
    public int bounceBonusDamage { get; init; } = 4;
    public int obstacleDestroyBonusDamage { get; init; } = 4;

    public override string? DeckDescKey => "Deck_BounceObstacleBonusAttack";
    public override string description => Describe(value, bounceBonusDamage, obstacleDestroyBonusDamage);

    protected override int GetDamageAmount(WardUse use)
    {
        if (!use.User.IsPlayer) return base.GetDamageAmount(use);
        var damage = value + use.GainedDamage;
        if (use.Bounces >= bounceCountThreshold) damage += bounceBonusDamage;
        if (use.User.BattleSystem is { WasObjectDestroyedThisTurn: true }) damage += obstacleDestroyBonusDamage;
        return damage;
    }
}
