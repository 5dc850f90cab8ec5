namespace Game;

/// <summary>Makes critical hits more likely.</summary>
public sealed class CriticalEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Increase_Crit_Chance";
    public override string description => Describe(Percent);

    /// <summary>The value is in tenths of them.</summary>
    private int Percent => value / 10;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Critical, use.ShareOf(Percent));
}
