namespace Game;

/// <summary>More shield for whoever was hurt in the own turn.</summary>
public sealed class BonusShieldIfDamagedOnMyTurnEffect : ShieldEffect
{
    public int conditionalBonusShield { get; init; } = 10;

    public override string? DeckDescKey => "Deck_BonusShieldIfDamagedOnMyTurn";
    public override string description => Describe(value, conditionalBonusShield);

    public override int GetShieldAmount(WardUse use) => base.GetShieldAmount(use) + (use.User.HasTakenDamageMyTurn ? conditionalBonusShield : 0);
}
