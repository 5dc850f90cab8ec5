namespace Game;

/// <summary>Draws what a won battle offers. The node of the run decides how good it is, and for wards also how long no rare one has been among them.</summary>
public static class RewardCalculator
{
    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>The challenge of a strange meeting counts as the fight with a champion.</summary>
    private static NodeType Node => Game.Run.IsEliteChallenge ? NodeType.EliteEnemy : Game.Run.Node;

    /// <summary>What the battle adds to the chance of a rare ward.</summary>
    private static float BattleBonus => Node switch
    {
        NodeType.Enemy or NodeType.Event => 0.02f,
        NodeType.EliteEnemy => 0.08f,
        _ => 0,
    };

    /// <summary>So many different wards, or as many as there are. Some are upgraded already.</summary>
    public static List<DeckData> PickDecks(int count)
    {
        var (run, watch, pool) = (Game.Saves.Run, Game.Run.Watch, Game.Finds.NeutralWards);
        if (pool.Count == 0)
        {
            Log.Warning("RewardCalculator.PickDecks: Scroll pool is empty or null!");
            return [];
        }
        var (commons, uncommons, rares) = ByRarity(pool, static ward => ward.Rarity);
        var curses = watch.CurseDeckRewardCheck() ? Game.Catalogue.WardsOf(ScrollPool.Curse) : [];

        var isLord = Node == NodeType.Boss;
        if (!isLord) run.scrollRareBonusRate++;
        var act = isLord ? Math.Max(1, run.currentFloor) : run.currentFloor + 1; // a lord's act is over by now
        var uncommonRate = isLord ? 0 : 0.1f + 0.1f * act;
        var upgradeRate = watch.UpgradedRewards(0.2f * (act - 1));
        Log.Info("[Reward System] ----");
        Log.Info($"[상태] Act: {act} / Abyss: {watch.AbyssLevel} / Node: {Node} / 영구 누적 스택: {run.scrollRareBonusRate}% / 이번 전투 보정: +{100 * BattleBonus}%");
        Log.Info($"[시작 Rare 확률] {100 * RareRate(run.scrollRareBonusRate):F1}%");
        Log.Info($"[Uncommon 확률] {100 * uncommonRate:F1}%");
        Log.Info($"[강화 확률] 최종: {100 * upgradeRate:F1}%");

        List<DeckData> offers = [];
        for (var i = 0; i < count; i++)
        {
            var rareRate = RareRate(run.scrollRareBonusRate);
            var curseRate = isLord ? 0 : rareRate;
            var ward = Draw((rareRate, rares), (uncommonRate, uncommons), (curseRate, curses), (1, commons));
            if (ward is null) continue;
            if (ward.Rarity == eObjectRarity.Rare)
            {
                run.scrollRareBonusRate = 0;
                Log.Info($"[Rare 획득!] {i + 1}번째 슬롯에서 등장. 스택 초기화 완료.");
            }
            offers.Add(new(ward, Rng.Value() < upgradeRate && ward.CanUpgrade(0) ? 1 : 0));
            Log.Info($"[결과] {ward.DisplayName} / 등급: {ward.Rarity} / {(offers[^1].IsUpgraded ? "[강화됨!]" : "[일반]")}");
        }
        if (!offers.Exists(static offer => offer.SO.Rarity == eObjectRarity.Rare)) Log.Info($"[Stack] Rare 미등장. 스택 유지 (현재: {run.scrollRareBonusRate}%)");
        return offers;
    }

    /// <summary>Relics that this run has not offered yet, and will not offer again. For a challenge that was won, any of them.</summary>
    public static List<RelicSO> PickRelics(int count, bool isChallengeSuccess)
    {
        var satchel = Game.Satchel;
        var relics = Game.Finds.Relics.Except(satchel.Relics).Except(satchel.OfferedRelics).ToList();
        var (commons, uncommons, rares) = ByRarity(relics, static relic => relic.Rarity);
        List<RelicSO> offers = [];
        for (var i = 0; i < count; i++)
        {
            var relic = isChallengeSuccess ? Draw((1, relics))
                : Node == NodeType.Boss ? Draw((1, rares), (0, uncommons), (1, commons))
                : Draw((0.1f, rares), (0.55f, uncommons), (1, commons));
            if (relic is not null) offers.Add(relic);
        }
        if (isChallengeSuccess && offers.Count < count) Log.Warning("도전 보상 유물을 더 이상 뽑을 수 없습니다. (획득 가능한 유물 없음)");
        satchel.OfferedRelics.AddRange(offers);
        return offers;
    }

    /// <summary>Every battle without a rare ward makes the next one likelier. A lord has nothing else.</summary>
    private static float RareRate(float battles) => Node == NodeType.Boss ? 1 : Math.Clamp(BattleBonus + battles / 100 - 0.1f, 0, 1);

    private static (List<T> Commons, List<T> Uncommons, List<T> Rares) ByRarity<T>(List<T> all, Func<T, eObjectRarity> rarity)
    {
        return (Of(eObjectRarity.Common), Of(eObjectRarity.Uncommon), Of(eObjectRarity.Rare));

        List<T> Of(eObjectRarity wanted) => all.FindAll(one => rarity(one) == wanted);
    }

    /// <summary>Takes one out of the lists, each with its chance. What an empty list would have had goes to those after it.</summary>
    private static T? Draw<T>(params ReadOnlySpan<(float Chance, List<T> From)> lists) where T : class
    {
        const int Patience = 100;
        for (var tries = 0; tries < Patience; tries++)
        {
            var (chance, reached) = (Rng.Value(), 0f);
            foreach (var (share, from) in lists)
            {
                reached += share;
                if (chance >= reached || from.Count == 0) continue;
                var drawn = Rng.Pick(from);
                from.Remove(drawn);
                return drawn;
            }
        }
        return null;
    }
}
