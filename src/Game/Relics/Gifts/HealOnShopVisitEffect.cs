/*
 * Adds HP to the run's saved stats when the shop trigger comes, and never touches the player,
 * because RelicManager.SetupForShop sets relics up with none.
 */
namespace Game;

/// <summary>Heals whoever enters a shop.</summary>
public sealed class HealOnShopVisitEffect : BaseRelicEffect
{
    public int healAmount { get; init; } = 15;

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.ShopOnly;

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.OnShopVisit) return;
        GameDataManager.instance.Saves.Run.saveStats!.AddCurrentHp(healAmount);
        InfoUIEventDispatcher.NotifyHpChanged();
        PlayRelicIconEffect();
    }
}
