namespace Game;

/// <summary>Gives one more of a ward that the player chooses, as sharp as it is.</summary>
public sealed class EventEffect_CloneDeck : WardChoiceEffect
{
    public override string Sign => "hud-deck";
    public override int Endings => 2;

    protected override int EndingWithoutWards => 1;

    protected override List<DeckData> Offer(PlayerDeck wards) => wards.GetScrollDecks();

    protected override void Use(DeckData ward, MysteryEventManager meeting)
    {
        var copy = Game.Satchel.Add((ScrollSO)ward.SO, ward.UpgradeLevel);
        Log.Info($"덱 '{ward.SO.DisplayName}' 복제 성공. 레벨: {ward.UpgradeLevel}");
        meeting.ShowUntilRead((panel, onSeen) => panel.ShowInstant([copy], onSeen));
    }
}
