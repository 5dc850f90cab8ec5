namespace Game;

/// <summary>Keeps bad statuses away.</summary>
public sealed class DebuffImmunityEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_DebuffImmunity";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
