namespace Game;

/// <summary>Lends a relic that is not with the pupil yet, and that does something there.</summary>
public sealed class MysteryEvent_GiveBuff : BaseMysteryEventEffect
{
    public override string Sign => "hud-relics";

    /// <summary>One for each relic that can be lent. They count only those that were free, so none of them tells which one it is.</summary>
    public override int Endings => 9;

    public override Steps Apply(MysteryEventManager meeting)
    {
        // Won battles offer one ward more, however many relics ask for it.
        var hasMoreOffers = Game.Satchel.Relics.Exists(static relic => relic.Effect is RewardCountControlEffect);
        var free = Game.Catalogue.LentRelicsOf(RelicPool.EventReward)
            .FindAll(relic => !Game.Saves.Run.mysteryRelicList.Exists(lent => lent.id == relic.ID) && !(hasMoreOffers && relic.Effect is RewardCountControlEffect));
        if (free.Count == 0)
        {
            Log.Error("GameDataManager에 부여할 임시 유물이 설정되지 않았습니다!");
            yield break;
        }
        meeting.Ending = Rng.Range(0, free.Count);
        Lend(meeting, free[meeting.Ending]);
    }

    public static void Lend(MysteryEventManager meeting, TemporaryRelicSO relic)
    {
        Game.Saves.Run.mysteryRelicList.Add(new(relic.ID, relic.CombatDuration));
        meeting.Relics.RegisterTemporaryRelic(relic);
        meeting.ShowUntilRead((panel, onSeen) => panel.PlayRelicAcquisition(relic, onSeen));
    }
}
