namespace Game;

/// <summary>Weaker with every use in a battle.</summary>
public sealed class DecayingAttackEffect : ChangingAttackEffect
{
    public int decrementValue { get; init; }

    public override string? DeckDescKey => "Deck_DecayingAttack";
    public override string description => Describe(value, decrementValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(DamageOf(card), decrementValue) + BuffsDesc();

    protected override int DamageOf(DeckData? card) => Math.Max(0, value - decrementValue * BattleUses.Of(card));
}
