/*
 * Adds increaseValue for each recorded use of the card: value 6, increaseValue 2 and three uses
 * give 12. Without a battle to ask, the count is 0 and value stands alone.
 */
namespace Game;

/// <summary>Stronger with every use in a battle.</summary>
public sealed class StackingDamageEffect : ChangingAttackEffect
{
    public int increaseValue { get; init; }

    public override string? DeckDescKey => "Deck_Stacking_Damage";
    public override string description => Describe(value, increaseValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(DamageOf(card), increaseValue) + BuffsDesc();

    protected override int DamageOf(DeckData? card) => value + increaseValue * BattleUses.Of(card);
}
