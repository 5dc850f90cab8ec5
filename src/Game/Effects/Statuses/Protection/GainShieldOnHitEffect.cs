namespace Game;

/// <summary>Every hit that its user takes gives shield.</summary>
public sealed class GainShieldOnHitEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_GainShieldOnHit";
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.ShieldOnHit, use.ShareOf(value));
}
