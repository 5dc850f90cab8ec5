namespace Game;

/// <summary>One more ward to choose from after won battles.</summary>
public sealed class RewardCountControlEffect : BaseRelicEffect, IMysteryRelicCounter
{
    int IMysteryRelicCounter.RelicID { get; set; }
    bool IMysteryRelicCounter.IsMysteryRelic { get; set; }

    public int addRewardCount { get; init; } = 1;

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.OnBattleEnd) return;
        BattleSystem.instance!.ExtraRewardCount += addRewardCount; // a battle may be won before relics are made ready for it
        PlayRelicIconEffect();
    }
}
