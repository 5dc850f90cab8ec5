namespace Game;

/// <summary>The player is ready to strike back in every turn.</summary>
public sealed class StartReflectBuffEffect : BaseRelicEffect, IPostTurnStartHandler
{
    public int counterStack { get; init; }

    public bool OnPostTurnStart()
    {
        player!.StatusMgr.AddBuff(eBuffType.Counter, counterStack);
        PlayRelicIconEffect();
        return false;
    }
}
