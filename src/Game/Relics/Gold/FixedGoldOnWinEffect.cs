/*
 * Answers the end-of-battle trigger by adding a fixed number of coins to the purse.
 */
namespace Game;

/// <summary>Coins after every battle.</summary>
public sealed class FixedGoldOnWinEffect : BaseRelicEffect, IMysteryRelicCounter
{
    /// <summary>
    /// RelicManager sets both only on a lent copy; BattlesLeft then finds the loan in the save by
    /// this ID.
    /// </summary>
    int IMysteryRelicCounter.RelicID { get; set; }
    bool IMysteryRelicCounter.IsMysteryRelic { get; set; }

    public int goldAmount { get; init; } = 15;

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.Global;

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.OnBattleEnd) return;
        Log.Info($"(농업신의 결실) +{goldAmount} 골드 획득");
        GameDataManager.instance.Purse.Add(goldAmount);
        PlayRelicIconEffect();
    }
}
