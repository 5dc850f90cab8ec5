namespace Game;

/// <summary>Every hit that its user takes makes it strike back harder.</summary>
public sealed class CounterOnHitEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_CounterOnHit";
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.CounterOnHit, use.ShareOf(value));
}
