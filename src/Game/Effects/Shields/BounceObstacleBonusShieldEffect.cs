namespace Game;

/// <summary>More shield after enough bounces, and after something was broken.</summary>
public sealed class BounceObstacleBonusShieldEffect : ShieldEffect
{
    public int bounceCountThreshold { get; init; } = 3;
    public int bonusShieldValue { get; init; } = 5;

    public override string? DeckDescKey => "Deck_BounceObstacleBonusShield";

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO)
    {
        var shield = base.GetShieldAmount(user, scrollSO);
        if (user.TurnBounceCount >= bounceCountThreshold) shield += bonusShieldValue;
        if (user.BattleSystem is { WasObjectDestroyedThisTurn: true }) shield += bonusShieldValue;
        return shield;
    }
}
