/*
 * Grants one of two statuses for the next shot, and upgradeStatus alone decides which.
 */
namespace Game;

/// <summary>The first ward that the next shot hits explodes.</summary>
public sealed class GrantNextShotExplosionEffect : OwnStatusEffect
{
    public eUpgradeStatus upgradeStatus { get; init; }
    public string baseDescKey { get; init; } = "Deck_NextShotExplosion";
    public string upgradedDescKey { get; init; } = "Deck_NextShotExplosion_IncreaseRange";

    /// <summary>
    /// The text and the status in Grant test the same upgradeStatus; change both together, or the
    /// ward will announce something other than it gives.
    /// </summary>
    public override string? DeckDescKey => upgradeStatus == eUpgradeStatus.Upgrade ? upgradedDescKey : baseDescKey;
    protected override Wait Pause => Wait.Frame;

    protected override void Grant(EntityStatusManager statuses, int amount) =>
        statuses.AddBuff(upgradeStatus == eUpgradeStatus.Upgrade ? eBuffType.NextShotExplosionUpgraded : eBuffType.NextShotExplosion, amount);
}
