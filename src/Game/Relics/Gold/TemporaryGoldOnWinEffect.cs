/*
 * Pays coins at the end of a battle as long as a flag in the saved run is unset.
 */
namespace Game;

/// <summary>Coins after every battle, until the player spends one.</summary>
public sealed class TemporaryGoldOnWinEffect : BaseRelicEffect
{
    public int goldAmount { get; init; } = 15;

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.Global;
    /// <summary>
    /// Read from the save each time, not kept here, so setting up anew cannot bring the payments
    /// back.
    /// </summary>
    public override bool IsAvailable => !GameDataManager.instance.Saves.Run.isSpiritIncenseBurnerUsed;

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.OnBattleEnd || !IsAvailable) return;
        Log.Info($"(혼령의 향로) +{goldAmount} 골드 획득");
        GameDataManager.instance.Purse.Add(goldAmount);
        PlayRelicIconEffect();
    }
}
