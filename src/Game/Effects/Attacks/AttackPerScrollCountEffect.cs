namespace Game;

/// <summary>Stronger with every ward in the tray.</summary>
public sealed class AttackPerScrollCountEffect : AttackEffect
{
    /// <summary>The damage before any ward counts.</summary>
    public int attackValue { get; init; }

    public override string? DeckDescKey => "Deck_AttackPerscrollCount";
    public override string description => Describe(attackValue, value);

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => throw new NotImplementedException();
}
