namespace Game;

/// <summary>Stronger after enough bounces, and after something was broken. Never critical.</summary>
public sealed class BounceObstacleBonusAttackEffect : AttackEffect
{
    public int bounceCountThreshold { get; init; } = 3;
    public int bounceBonusDamage { get; init; } = 4;
    public int obstacleDestroyBonusDamage { get; init; } = 4;

    public override string? DeckDescKey => "Deck_BounceObstacleBonusAttack";

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO)
    {
        var damage = value;
        if (user.TurnBounceCount >= bounceCountThreshold) damage += bounceBonusDamage;
        if (user.BattleSystem is { WasObjectDestroyedThisTurn: true }) damage += obstacleDestroyBonusDamage;
        return ApplyCommonDamageBonuses(user, scrollSO, damage);
    }
}
