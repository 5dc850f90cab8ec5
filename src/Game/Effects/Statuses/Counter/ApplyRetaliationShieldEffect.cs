namespace Game;

/// <summary>Whoever hits its user takes the shield that is left.</summary>
public sealed class ApplyRetaliationShieldEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_RetaliationShield";
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Retribution, use.ShareOf(value));
}
