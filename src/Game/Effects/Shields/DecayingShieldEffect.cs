/*
 * Lowers the shield by a fixed step for each use already counted for the card in BattleUses, and
 * shows the same reduced number in the updated description.
 */
namespace Game;

/// <summary>Less shield with every use in a battle.</summary>
public sealed class DecayingShieldEffect : ShieldEffect
{
    public int decrementValue { get; init; }

    public override string? DeckDescKey => "Deck_DecayingShield";
    public override string description => Describe(value, decrementValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(ShieldOf(card), decrementValue);

    public override int GetShieldAmount(WardUse use) => ShieldOf(use.Card);

    /// <summary>The field adds nothing to it.</summary>
    protected override void Gain(int damage, int shield) { }

    protected override void Act(WardUse use)
    {
        // A use that would give nothing stops here and is not counted.
        if (use.ShareOf(GetShieldAmount(use)) <= 0)
        {
            ShowNothing(use);
            return;
        }
        // The shield must be given before the use is counted, since ShieldOf reads that count.
        base.Act(use);
        BattleUses.Count(use.Card);
    }

    /// <summary>
    /// With value 10 and decrement 4, successive uses yield 10, 6, 2 and then 0.
    /// </summary>
    private int ShieldOf(DeckData? card) => Math.Max(0, value - decrementValue * BattleUses.Of(card));
}
