namespace Game;

/// <summary>Weaker with every use in a battle.</summary>
public sealed class DecayingAttackEffect : ChangingAttackEffect
{
    private int gained;

    public int decrementValue { get; init; }

    public override string? DeckDescKey => "Deck_DecayingAttack";
    public override string description => Describe(value, decrementValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(Math.Max(0, DamageOf(card) + gained), decrementValue) + BuffsDesc();

    /// <summary>It does not wear off with the rest.</summary>
    protected override void Gain(int damage, int shield) => gained += damage;

    protected override int DamageOf(DeckData? card) => Math.Max(0, value - decrementValue * BattleUses.Of(card));
}
