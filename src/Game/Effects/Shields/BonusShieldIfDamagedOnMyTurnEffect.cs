namespace Game;

/// <summary>More shield for whoever was hurt in the own turn.</summary>
public sealed class BonusShieldIfDamagedOnMyTurnEffect : ShieldEffect
{
    public int conditionalBonusShield { get; init; } = 10;

    public override string? DeckDescKey => "Deck_BonusShieldIfDamagedOnMyTurn";
    public override string description => Describe(value, conditionalBonusShield);

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => base.GetShieldAmount(user, scrollSO) + BonusOf(user);

    /// <summary>An enemy gets what the ward has gained on the field from its own tray.</summary>
    public override int GetShieldAmount(Enemy enemy, ScrollSO? scrollSO) =>
        value + BonusOf(enemy) + (enemy.ScrollCollector?.CollectedScrolls.Find(entry => entry.scrollSO == scrollSO && !entry.isUsed)?.extraShield ?? 0);

    private int BonusOf(Entity user) => user.HasTakenDamageMyTurn ? conditionalBonusShield : 0;
}
