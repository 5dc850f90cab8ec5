namespace Game;

/// <summary>Ties its user.</summary>
public sealed class ConstraintsDebuffEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Apply_Constraints_MySelf";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
