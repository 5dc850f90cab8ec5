namespace Game;

/// <summary>Chance upgrades a ward that the player chooses, or takes it, whether it can be removed otherwise or not.</summary>
public sealed class EventEffect_UpgradeOrRemoveScroll : WardChoiceEffect
{
    /// <summary>Of 100 wards, how many come back.</summary>
    public required int successPercent { get; init; }

    public override string Sign => "map-upgrade";
    public override int Endings => 2;

    protected override List<DeckData> Offer(PlayerDeck wards) => wards.GetUpgradeableDecks();

    protected override void Use(DeckData ward, MysteryEventManager meeting)
    {
        if (100 * Rng.Value() < successPercent)
        {
            Log.Info($"미지 이벤트: 부적 강화 성공! {ward.SO.DisplayName}");
            ward.Upgrade();
            meeting.ShowUntilRead((panel, onSeen) => panel.PlayUpgrade([ward], onSeen));
            return;
        }
        Log.Info($"미지 이벤트: 부적 제거 성공! {ward.SO.DisplayName}");
        meeting.Ending = 1;
        Game.Satchel.Remove(ward);
        meeting.Show((panel, onSeen) => panel.SetupForRemoveResult(ward, onSeen));
    }
}
