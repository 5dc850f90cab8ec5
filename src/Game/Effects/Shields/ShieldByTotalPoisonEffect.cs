/*
 * Adds up the poison on everyone in the battle and multiplies it into shield for the user.
 */
namespace Game;

/// <summary>Shield for all poison in the battle.</summary>
public sealed class ShieldByTotalPoisonEffect : CountingEffect
{
    public override string? DeckDescKey => "Deck_ShieldByTotalPoison";

    protected override int CountFor(WardUse use) => use.Everyone.Sum(static one => one.StatusMgr.GetDebuffValue(eDebuffType.Poison));
    /// <summary>
    /// A value below 1 counts as 1, so 7 poison still makes 7 before ShareOf.
    /// </summary>
    protected override void Act(WardUse use, int poison) => use.User.AddShield(use.ShareOf(Math.Max(1, value) * poison));
}
