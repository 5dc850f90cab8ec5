/*
 * Opens the ward list for several choices, waits for the player, then upgrades and shows what was
 * chosen.
 */
namespace Game;

/// <summary>Upgrades wards that the player chooses: so many, or all that can be.</summary>
public sealed class EventEffect_UpgradeScroll : BaseMysteryEventEffect
{
    public required int upgradeCount { get; init; }

    public override string Sign => "map-upgrade";

    public override Steps Apply(MysteryEventManager meeting)
    {
        var wards = Game.Satchel.Wards.GetUpgradeableDecks();
        if (wards.Count == 0) yield break;
        List<DeckData>? chosen = null;
        meeting.WardList.OpenPanelMultiForUpgrade(wards, upgradeCount, upgraded => chosen = upgraded);
        // The callback ends the wait by setting chosen, so without it the meeting stays here.
        yield return Wait.Until(() => chosen is not null);
        foreach (var ward in chosen!) ward.Upgrade();
        meeting.ShowUntilRead((panel, onSeen) => panel.PlayUpgrade(chosen, onSeen));
    }
}
