namespace Game;

/// <summary>Makes critical hits more likely.</summary>
public sealed class CriticalEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Increase_Crit_Chance";
    public override string description => Describe(value / 10);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
