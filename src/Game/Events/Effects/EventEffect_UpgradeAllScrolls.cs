/*
 * Upgrades the upgradeable wards in one go and shows them together.
 */
namespace Game;

/// <summary>Upgrades every ward that can be upgraded.</summary>
public sealed class EventEffect_UpgradeAllScrolls : BaseMysteryEventEffect
{
    public override string Sign => "map-upgrade";

    public override Steps Apply(MysteryEventManager meeting)
    {
        // The filter does the work itself: it calls Upgrade on each ward and keeps those that
        // answer true.
        var upgraded = Game.Satchel.Wards.GetUpgradeableDecks().FindAll(static ward => ward.Upgrade());
        if (upgraded.Count == 0) yield break;
        Log.Info($"미지 이벤트: 모든 부적 강화 완료. 강화된 덱 수: {upgraded.Count}");
        meeting.ShowUntilRead((panel, onSeen) => panel.PlayUpgradeAll(upgraded, onSeen));
    }
}
