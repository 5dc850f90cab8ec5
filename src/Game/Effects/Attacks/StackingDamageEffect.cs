namespace Game;

/// <summary>Stronger with every use in a battle.</summary>
public sealed class StackingDamageEffect : AttackEffect, IDynamicDescription
{
    public int increaseValue { get; init; }

    public override string? DeckDescKey => "Deck_Stacking_Damage";
    public override string description => throw new NotImplementedException();

    public string GetStaticDescription() => Describe(value, increaseValue);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => throw new NotImplementedException();
}
