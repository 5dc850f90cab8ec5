namespace Game;

/// <summary>Every so many shots, a status.</summary>
public sealed class GrantBuffOnNthShotEffect : BaseRelicEffect
{
    private int shotCounter;

    public required int targetShot { get; init; }
    public eBuffType buffTypeToGrant { get; init; }
    public int buffAmount { get; init; }

    public override int DisplayCount => shotCounter;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.OnProjectileLaunched += HandlePlayerShot;
        shotCounter = 0;
        NotifyCountChanged();
    }

    public override void Cleanup() => player?.OnProjectileLaunched -= HandlePlayerShot;

    private void HandlePlayerShot()
    {
        if (++shotCounter >= targetShot)
        {
            player!.StatusMgr.AddBuff(buffTypeToGrant, buffAmount, player);
            PlayRelicIconEffect();
            shotCounter = 0;
        }
        NotifyCountChanged();
    }
}
