namespace Game;

/// <summary>Every hit costs its user a single point.</summary>
public sealed class DamageToOneFrameEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_DamageOneThisTurn";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
