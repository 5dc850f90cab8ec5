namespace Game;

/// <summary>Its user gains no shield for a while.</summary>
public sealed class AddShieldBlockEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_NoShieldThisTurn";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
