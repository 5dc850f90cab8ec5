namespace Game;

/// <summary>Weaker with every use in a battle.</summary>
public sealed class DecayingAttackEffect : AttackEffect, IDynamicDescription
{
    public int decrementValue { get; init; }

    public override string? DeckDescKey => "Deck_DecayingAttack";
    public override string description => throw new NotImplementedException();

    public string GetStaticDescription() => Describe(value, decrementValue);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
}
