namespace Game;

/// <summary>Its user shoots without aiming.</summary>
public sealed class DisarrayDebuffEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Apply_Disarray_MySelf";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
