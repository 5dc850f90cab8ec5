namespace Game;

/// <summary>Gives power.</summary>
public sealed class StrengthEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Add_Strength";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
