namespace Game;

/// <summary>Acts once at the start of a battle, and can be lent for some of them.</summary>
public abstract class LendableStartEffect : BaseStartBattleEffect, IMysteryRelicCounter
{
    int IMysteryRelicCounter.RelicID { get; set; }
    bool IMysteryRelicCounter.IsMysteryRelic { get; set; }
}
