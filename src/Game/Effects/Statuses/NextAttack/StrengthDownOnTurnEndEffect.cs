/*
 * Lends the user the scaled power first, then adds StrengthDown by the amount that LendPower
 * returns.
 */
namespace Game;

/// <summary>Power for this turn.</summary>
public sealed class StrengthDownOnTurnEndEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_StrengthUpThisTurn";
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) =>
        use.User.StatusMgr.AddBuff(eDebuffType.StrengthDown, use.User.LendPower(use.ShareOf(value)));
}
