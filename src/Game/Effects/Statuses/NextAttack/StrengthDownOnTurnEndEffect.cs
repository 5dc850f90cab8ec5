namespace Game;

/// <summary>Power for this turn.</summary>
public sealed class StrengthDownOnTurnEndEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_StrengthUpThisTurn";
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use)
    {
        var power = use.ShareOf(value);
        use.User.AddPower(power);
        use.User.StatusMgr.AddBuff(eDebuffType.StrengthDown, power);
    }
}
