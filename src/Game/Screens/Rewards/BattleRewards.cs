namespace Game;

/// <summary>What a won battle pays and offers. Nothing is saved before <see cref="Leave"/>: who stops before it fights the battle again.</summary>
public sealed class BattleRewards
{
    private const int WardCount = 3;

    private readonly BattleSystem battle;
    private bool isPaid;

    public BattleRewards(BattleSystem battle, int coins)
    {
        (this.battle, Coins, Prizes) = (battle, coins, battle.WonChallenges);
        IsForLord = Game.Run.IsAtLord;
        var isForChampion = Game.Run is { IsEliteChallenge: true } or { Node: NodeType.EliteEnemy };
        var hasRelics = isForChampion || IsForLord;
        Log.Info($"유물 획득{hasRelics}, {Game.Run.Node}");
        Relics = hasRelics ? RewardCalculator.PickRelics(isForChampion ? 1 : 3, isChallengeSuccess: false) : [];
    }

    public int Coins { get; }

    /// <summary>One of a champion, and three of a lord, of which the player takes one.</summary>
    public List<RelicSO> Relics { get; }
    public bool IsForLord { get; }

    /// <summary>The challenges that were won: there is one relic more for each.</summary>
    public int Prizes { get; }

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>The coins reach the purse once, however often somebody pays.</summary>
    public void Pay()
    {
        if (isPaid) return;
        isPaid = true;
        Game.Purse.Add(Coins);
        AudioController.PlaySound(AudioController.Sounds.getGold);
    }

    public List<DeckData> DrawWards() => RewardCalculator.PickDecks(WardCount + Math.Min(battle.ExtraRewardCount, 1));

    public List<RelicSO> DrawPrize() => RewardCalculator.PickRelics(1, isChallengeSuccess: true);

    public void Take(DeckData ward)
    {
        var taken = Game.Satchel.Add((ScrollSO)ward.SO, ward.UpgradeLevel);
        XeltAnalyticsManager.instance.RecordLog_DeckEvent(taken, eItemEvent.Select, Game.Run.Node, eScene.Battle, mysteryId: -1);
    }

    /// <returns>The wards that the relic has given and sharpened.</returns>
    public List<DeckData> Take(RelicSO relic)
    {
        battle.Player.RelicMgr.AcquireRelic(relic);
        if (Relics.Contains(relic) && Game.Run.Node != NodeType.EliteEnemy)
            XeltAnalyticsManager.instance.RecordLog_RelicEvent(relic, eItemEvent.Select, Game.Run.Node, eScene.Battle, mysteryId: -1);
        return GainAndUpgradeScrollsEffect.Unfold(relic);
    }

    /// <summary>The player goes on.</summary>
    public void Leave()
    {
        if (Prizes > 0) (battle.WonChallenges, Game.Run.IsEliteChallenge) = (0, false);
        battle.Player.RelicMgr.ClearAllRelics();
        Game.Run.ClearNode(battle.Player.CurrentHp);
    }
}
