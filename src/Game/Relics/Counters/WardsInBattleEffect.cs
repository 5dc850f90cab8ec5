namespace Game;

/// <summary>Counts the wards that the shots of a battle take; every so many of them are worth something.</summary>
public abstract class WardsInBattleEffect : BaseRelicEffect
{
    private int hitCount;

    public required int hitThreshold { get; init; }

    public override int DisplayCount => hitCount;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.ScrollCollector?.onScrollCollected += OnScrollHit;
        hitCount = 0;
    }

    public override void Cleanup() => player?.ScrollCollector?.onScrollCollected -= OnScrollHit;

    protected abstract void Reward();

    private void OnScrollHit(CollectedScroll collected)
    {
        Log.Info($"현재 수집한 부적 :{++hitCount}");
        if (hitCount >= hitThreshold)
        {
            hitCount = 0;
            Reward();
        }
        NotifyCountChanged();
    }
}
