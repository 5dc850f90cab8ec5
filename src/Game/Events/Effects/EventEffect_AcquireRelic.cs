/*
 * Picks a relic that the pupil neither has nor was offered, hands it over and queues the panels
 * that show it. Apply goes through the rarity overload of Give, which draws from Choice and passes
 * the pick to the overload for a known relic. Painting effects call that last one directly with a
 * prize of their own.
 */
namespace Game;

/// <summary>Gives a relic that the run has not offered yet.</summary>
public sealed class EventEffect_AcquireRelic : BaseMysteryEventEffect
{
    public required eObjectRarity MinRarity { get; init; }

    public override string Sign => "hud-relics";

    public override Steps Apply(MysteryEventManager meeting)
    {
        Give(meeting, MinRarity);
        yield break;
    }

    public static void Give(MysteryEventManager meeting, eObjectRarity minRarity)
    {
        // An empty choice only leaves a warning in the log, and the meeting goes on without a
        // relic.
        var relics = Choice(minRarity);
        if (relics.Count == 0) Log.Warning($"획득 가능한 [{minRarity}] 등급 이상의 유물이 없습니다.");
        else Give(meeting, Rng.Pick(relics));
    }

    /// <summary>Those at least as rare as this, or common ones when there are none.</summary>
    public static List<RelicSO> Choice(eObjectRarity minRarity)
    {
        var relics = Game.Finds.Relics.Except(Game.Satchel.Relics).Except(Game.Satchel.OfferedRelics).ToList();
        var rare = relics.FindAll(relic => relic.Rarity >= minRarity);
        // The fallback takes Common alone: when only rarities between Common and the wanted one
        // are left, the list comes back empty.
        if (rare.Count > 0 || minRarity == eObjectRarity.Common) return rare;
        Log.Info($"[{minRarity}] 등급 이상의 유물이 없습니다. Common 등급 유물 검색을 시도합니다.");
        return relics.FindAll(static relic => relic.Rarity == eObjectRarity.Common);
    }

    public static void Give(MysteryEventManager meeting, RelicSO given)
    {
        meeting.Relics.AcquireRelic(given);
        if (GainAndUpgradeScrollsEffect.Unfold(given) is { Count: > 0 } changed)
        {
            meeting.Show((panel, onSeen) => panel.PlayRelicAcquisition(given, onSeen));
            meeting.Show((panel, onSeen) => panel.ShowSpecialSequence(changed, onSeen)); // has a button to end the look at both
        }
        else
        {
            meeting.ShowUntilRead((panel, onSeen) => panel.PlayRelicAcquisition(given, onSeen));
        }
    }
}
