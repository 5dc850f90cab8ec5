namespace Game;

/// <summary>The next shot splits at the ward it hits.</summary>
public sealed class GrantNextShotSplitEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_NextShotSplit";
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.NextShotSplit, use.ShareOf(value));
}
