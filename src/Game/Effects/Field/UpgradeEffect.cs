namespace Game;

/// <summary>Upgrades wards on the field until they have been used.</summary>
public sealed class UpgradeEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_UpgradeScroll_Random_Fog";

    protected override void Act(WardUse use)
    {
        use.User.BattleSystem?.ScrollSpawner.UpgradeRandomSpawnedScrolls(use.ShareOf(value));
        ShowGain(use);
    }
}
