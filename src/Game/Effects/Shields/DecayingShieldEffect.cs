namespace Game;

/// <summary>Less shield with every use in a battle.</summary>
public sealed class DecayingShieldEffect : ShieldEffect, IDynamicDescription
{
    public int decrementValue { get; init; }

    public override string? DeckDescKey => "Deck_DecayingShield";
    public override string description => throw new NotImplementedException();

    public string GetStaticDescription() => Describe(value, decrementValue);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
