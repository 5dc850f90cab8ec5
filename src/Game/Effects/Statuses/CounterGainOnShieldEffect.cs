namespace Game;

/// <summary>Every gain of shield makes its user ready to strike back.</summary>
public sealed class CounterGainOnShieldEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_CounterGainOnShield";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
