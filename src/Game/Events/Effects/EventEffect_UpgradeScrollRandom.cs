/*
 * Upgrades up to upgradeCount randomly drawn wards and shows them.
 */
namespace Game;

/// <summary>Upgrades some wards, none of them twice.</summary>
public sealed class EventEffect_UpgradeScrollRandom : BaseMysteryEventEffect
{
    public required int upgradeCount { get; init; }

    public override string Sign => "map-upgrade";

    public override Steps Apply(MysteryEventManager meeting)
    {
        var wards = Game.Satchel.Wards.GetUpgradeableDecks();
        wards.Shuffle();
        // Take comes before the filter, so a ward that refuses the upgrade is not made up for by
        // another.
        List<DeckData> upgraded = [.. wards.Take(upgradeCount).Where(static ward => ward.Upgrade())];
        if (upgraded.Count == 0) yield break;
        // Marks them so that EventEffect_RemoveRandomScroll, coming later in the meeting, does not
        // burn them.
        meeting.Touched.AddRange(upgraded);
        meeting.ShowUntilRead((panel, onSeen) => panel.PlayUpgrade(upgraded, onSeen));
    }
}
