namespace Game;

/// <summary>Turns a ward that the player chooses into another one. Also those change that nobody can remove.</summary>
public sealed class EventEffect_RerollScroll : WardChoiceEffect
{
    public override string Sign => "hud-deck";

    protected override string Verb => "CommonUI/Panel_Select_Btn_Reroll";

    protected override List<DeckData> Offer(PlayerDeck wards) => wards.GetScrollDecks();

    protected override void Use(DeckData ward, MysteryEventManager meeting)
    {
        if (new WardDraw().Replace(ward) is { } after) meeting.ShowUntilRead((panel, onSeen) => panel.SetupForTransformResult(ward, after, onSeen));
    }
}
