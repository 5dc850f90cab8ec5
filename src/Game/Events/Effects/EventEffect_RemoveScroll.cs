/*
 * Offers the spare wards in the list's Remove mode and reports on the chosen one.
 * WardChoiceEffect.Apply opens the list, waits for the choice and then calls Use, which shows,
 * logs and records the ward but does not call Satchel.Remove itself.
 */
namespace Game;

/// <summary>Burns a ward that the player chooses.</summary>
public sealed class EventEffect_RemoveScroll : WardChoiceEffect
{
    public override string Sign => "hud-deck";

    protected override DeckListMode Mode => DeckListMode.Remove;
    protected override string Verb => "CommonUI/RemovePanel_Select_Btn_Remove";

    protected override List<DeckData> Offer(PlayerDeck wards) => wards.GetSpareScrollDecks();

    protected override void Use(DeckData ward, MysteryEventManager meeting)
    {
        Log.Info($"미지 이벤트로 부적이 제거됨: {ward.SO.DisplayName}");
        meeting.Show((panel, onSeen) => panel.SetupForRemoveResult(ward, onSeen));
        XeltAnalyticsManager.instance.RecordLog_DeckEvent(ward, eItemEvent.Remove, Game.Run.Node, eScene.MysteryEvent, meeting.Event!.ID);
    }
}
