namespace Game;

/// <summary>More shield after enough bounces, and after something was broken. All that is the player's: an enemy gets none of it.</summary>
public sealed class BounceObstacleBonusShieldEffect : ShieldEffect
{
    public int bounceCountThreshold { get; init; } = 3;
    public int bonusShieldValue { get; init; } = 5;

    public override string? DeckDescKey => "Deck_BounceObstacleBonusShield";
    public override string description => Describe(value, bonusShieldValue);

    public override int GetShieldAmount(WardUse use)
    {
        var shield = base.GetShieldAmount(use);
        if (!use.User.IsPlayer) return shield;
        if (use.Bounces >= bounceCountThreshold) shield += bonusShieldValue;
        if (use.User.BattleSystem is { WasObjectDestroyedThisTurn: true }) shield += bonusShieldValue;
        return shield;
    }
}
