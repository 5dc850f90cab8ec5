/*
 * Lets the base attack run through, its delay included, and only then weighs the tray and gives
 * the shield.
 */
namespace Game;

/// <summary>Gives shield as well, with enough wards in the tray.</summary>
public sealed class CollectCountBonusAttackAndShieldEffect : AttackEffect
{
    public int requiredCollectCount { get; init; }
    public int bonusShield { get; init; }

    public override string? DeckDescKey => "Deck_CollectCountBonusAttackAndShield";
    public override string description => Describe(value, bonusShield);

    public override Steps Execute(WardUse use)
    {
        yield return use.User.Start(base.Execute(use));
        // Asks only for the count, not for a hit; exactly requiredCollectCount is enough.
        if (use.Taken.Count >= requiredCollectCount) use.User.AddShield(use.ShareOf(bonusShield));
    }
}
