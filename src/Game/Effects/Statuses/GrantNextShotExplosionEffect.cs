namespace Game;

/// <summary>The first ward that the next shot hits explodes.</summary>
public sealed class GrantNextShotExplosionEffect : BuffEffect
{
    public eUpgradeStatus upgradeStatus { get; init; }
    public string baseDescKey { get; init; } = "Deck_NextShotExplosion";
    public string upgradedDescKey { get; init; } = "Deck_NextShotExplosion_IncreaseRange";

    public float radius => upgradeStatus == eUpgradeStatus.Upgrade ? 2.5f : 2;

    public override string? DeckDescKey => upgradeStatus == eUpgradeStatus.Upgrade ? upgradedDescKey : baseDescKey;

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
