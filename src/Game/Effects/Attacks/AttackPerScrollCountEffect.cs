namespace Game;

/// <summary>Stronger with every ward in the tray.</summary>
public sealed class AttackPerScrollCountEffect : AttackEffect
{
    /// <summary>The damage before any ward counts.</summary>
    public int attackValue { get; init; }

    public override string? DeckDescKey => "Deck_AttackPerscrollCount";
    public override string description => Describe(attackValue, value);

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) =>
        ApplyCommonDamageBonuses(user, scrollSO, RollCritical(user, attackValue + value * WardsInTray(user)));

    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => RollCritical(enemy, attackValue + value * WardsInTray(enemy));
}
