/*
 * Lets upgradeStatus choose both the text and the status, so the two stay in step: Upgrade takes
 * upgradedDescKey and NextShotExplosionUpgraded, anything else the plain pair. The amount is the
 * value scaled by the share.
 */
namespace Game;

/// <summary>The first ward that the next shot hits explodes.</summary>
public sealed class GrantNextShotExplosionEffect : BuffEffect
{
    public eUpgradeStatus upgradeStatus { get; init; }
    public string baseDescKey { get; init; } = "Deck_NextShotExplosion";
    public string upgradedDescKey { get; init; } = "Deck_NextShotExplosion_IncreaseRange";

    public override string? DeckDescKey => IsUpgraded ? upgradedDescKey : baseDescKey;
    protected override Wait Pause => Wait.Frame;

    private bool IsUpgraded => upgradeStatus == eUpgradeStatus.Upgrade;

    protected override void Give(WardUse use) =>
        use.User.StatusMgr.AddBuff(IsUpgraded ? eBuffType.NextShotExplosionUpgraded : eBuffType.NextShotExplosion, use.ShareOf(value));
}
