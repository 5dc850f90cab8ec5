namespace Game;

/// <summary>Every so many used wards, the player is ready to strike back.</summary>
public sealed class GrantCounterOnNthScrollEffect : WardsUsedEffect
{
    public int buffAmount { get; init; }

    protected override void OnLastOfRound(ScrollUseContext context)
    {
        if (player!.StatusMgr.AddBuff(eBuffType.Counter, buffAmount, player) is not null) PlayRelicIconEffect();
    }
}
