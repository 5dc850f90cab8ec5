namespace Game;

/// <summary>More shield with every use in the whole run.</summary>
public sealed class ImmortalShieldEffect : ShieldEffect, IDynamicDescription, IPermanentDataEffect
{
    /// <summary>What every use adds.</summary>
    public int addShieldValue { get; init; }

    public override string? DeckDescKey => "Deck_ImmortalShield";
    public override string description => throw new NotImplementedException();

    public string GetStaticDescription() => GetPureLevelDescription();
    public string GetUpdatedDescription(DeckData deckData) => throw new NotImplementedException();
    public void SetDeckData(DeckData deckData) => throw new NotImplementedException();

    /// <summary>The text without what earlier uses have added.</summary>
    public string GetPureLevelDescription() => Describe(value, addShieldValue);

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
