namespace Game;

/// <summary>Shield stays into the next turn: for an enemy one turn for each share, whatever the ward says.</summary>
public sealed class ExtendShieldBuffEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Persistent_Shield";
    protected override Wait Pause => Wait.Seconds(0.3f);

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.ExtendShield, use.User.IsPlayer ? value : use.ShareOf(1));
}
