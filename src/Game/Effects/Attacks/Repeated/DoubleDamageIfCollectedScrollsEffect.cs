/*
 * Lands multiplier hits, 2 unless set otherwise, when use.Taken holds at least requiredScrollCount
 * wards, and one hit below that; exactly 5 is enough by default.
 */
namespace Game;

/// <summary>Strikes again with enough wards in the tray.</summary>
public sealed class DoubleDamageIfCollectedScrollsEffect : RepeatedAttackEffect
{
    public int requiredScrollCount { get; init; } = 5;

    public override string? DeckDescKey => "Deck_DoubleDamageIfCollectedScrolls";
    public override string description => Describe(value, requiredScrollCount);

    protected override bool IsRepeated(WardUse use, Entity target) => use.Taken.Count >= requiredScrollCount;
}
