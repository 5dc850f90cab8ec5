namespace Game;

/// <summary>The next attacks are critical: for an enemy one for each share, whatever the ward says.</summary>
public sealed class ForceCriticalEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Force_Critical";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.GuaranteedCritical, use.User.IsPlayer ? value : use.ShareOf(1));
}
