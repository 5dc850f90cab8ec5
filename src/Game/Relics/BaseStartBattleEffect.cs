namespace Game;

/// <summary>Acts once, in the first turn of a battle.</summary>
public abstract class BaseStartBattleEffect : BaseRelicEffect, IPostTurnStartHandler
{
    private bool isExecuted;

    /// <summary>Where the relic's icon rises at the start of a battle; with None it does not.</summary>
    public eEffectAnchorType EffectAnchorType { get; init; }
    public virtual bool CanTrigger => true;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        isExecuted = false;
    }

    public virtual bool OnPostTurnStart()
    {
        if (isExecuted) return true;
        ApplyEffect();
        PlayRelicIconEffect();
        if (this is not IMysteryRelicCounter) SetAvailable(false);
        isExecuted = true;
        return true;
    }

    public abstract void ApplyEffect();
}

public enum eEffectAnchorType { Head, Body, None }
