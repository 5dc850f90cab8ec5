namespace Game;

/// <summary>More HP for the rest of the run, once, when the player gets it.</summary>
public sealed class MaxHpUpEffect : BaseRelicEffect
{
    public int bonusMaxHp { get; init; }

    public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.AcquireOnly;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        if (!IsAvailable) return;
        SetAvailable(false);
        GameDataManager.instance.Saves.Run.saveStats!.AddMaxHp(bonusMaxHp);
        InfoUIEventDispatcher.NotifyHpChanged();
    }
}
