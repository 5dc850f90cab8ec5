/*
 * Adds buffAmount of the Reflect buff to the player at every turn start, and plays the icon only
 * if AddBuff returns something.
 */
namespace Game;

/// <summary>More bounces in every turn.</summary>
public sealed class GrantReflectOnBattleStartEffect : BaseRelicEffect, IPostTurnStartHandler, IMysteryRelicCounter
{
    int IMysteryRelicCounter.RelicID { get; set; }
    bool IMysteryRelicCounter.IsMysteryRelic { get; set; }

    public int buffAmount { get; init; }

    public bool OnPostTurnStart()
    {
        if (player!.StatusMgr.AddBuff(eBuffType.Reflect, buffAmount, player) is not null) PlayRelicIconEffect();
        return false;
    }
}
