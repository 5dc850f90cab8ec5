namespace Game;

/// <summary>Its user strikes back.</summary>
public sealed class CounterAttackEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Add_CounterAttack";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
