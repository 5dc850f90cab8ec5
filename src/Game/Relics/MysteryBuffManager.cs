/*
 * Hooks two battle events. The first turn sets up the lent relics that RelicManager already holds;
 * a won battle takes one off each loan in the save, drops those that reach 0, and adds the
 * finished challenge loans to WonChallenges.
 */
namespace Game;

/// <summary>Makes lent relics act in a battle, and counts the won ones until each has to go back.</summary>
public sealed class MysteryBuffManager
{
    private static GameDataManager Game => GameDataManager.instance;

    public void Initialize(Player player, BattleSystem battleSystem)
    {
        battleSystem.OnTurnStartedHandler += isFirst =>
        {
            if (isFirst) Activate(player.RelicMgr);
        };
        battleSystem.OnStageOverHandler += _ =>
        {
            if (battleSystem.TurnState != eTurnState.Won) return;
            var kept = CountBattle();
            if (kept > 0) Log.Info("도전 미지 이벤트 성공! 유물 보상 플래그 설정 완료.");
            battleSystem.WonChallenges += kept;
            // Only after CountBattle has replaced the saved list, because BattlesLeft reads from
            // it.
            foreach (var relic in player.RelicMgr.relics.Where(static relic => relic.IsTemporary)) relic.Effect.NotifyCountChanged();
        };
    }

    private static void Activate(RelicManager relics)
    {
        foreach (var (id, _) in Game.Saves.Run.mysteryRelicList)
            if (Game.Catalogue.FindLentRelic(id) is { } lent) relics.ActivateTemporaryRelic(lent);
    }

    /// <summary>The oaths that have been kept to their end.</summary>
    private static int CountBattle()
    {
        var lent = Game.Saves.Run.mysteryRelicList.ConvertAll(static relic => relic with { remainingBattles = relic.remainingBattles - 1 });
        Game.Saves.Run.mysteryRelicList = lent.FindAll(static relic => relic.remainingBattles > 0);
        // Looks in the lowered list, as the save has just lost the finished loans: one with 1
        // battle left is now 0 here and counts.
        return Game.Catalogue.LentRelicsOf(RelicPool.EventChallenge).Count(oath => lent.Exists(relic => relic.id == oath.ID && relic.remainingBattles <= 0));
    }
}
