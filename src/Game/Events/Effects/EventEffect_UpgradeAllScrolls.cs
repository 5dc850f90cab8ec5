namespace Game;

/// <summary>Upgrades every ward that can be upgraded.</summary>
public sealed class EventEffect_UpgradeAllScrolls : BaseMysteryEventEffect
{
    public override string Sign => "map-upgrade";

    public override Steps Apply(MysteryEventManager meeting)
    {
        var upgraded = Game.Satchel.Wards.GetUpgradeableDecks().FindAll(static ward => ward.Upgrade());
        if (upgraded.Count > 0) meeting.ShowUntilRead((panel, onSeen) => panel.PlayUpgradeAll(upgraded, onSeen));
        yield break;
    }
}
