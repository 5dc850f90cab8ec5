namespace Game;

/// <summary>Every so many collected wards, shield.</summary>
public sealed class ScrollHitShieldEffect : BaseRelicEffect
{
    private int hitCount;

    public int hitThreshold { get; init; } = 5;
    public int shieldAmount { get; init; } = 6;

    public override int DisplayCount => hitCount;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.ScrollCollector?.onScrollCollected += OnScrollHit;
        hitCount = 0;
    }

    public override void Cleanup() => player?.ScrollCollector?.onScrollCollected -= OnScrollHit;

    private void OnScrollHit(CollectedScroll collected)
    {
        hitCount++;
        NotifyCountChanged();
        if (hitCount < hitThreshold) return;
        PlayRelicIconEffect();
        hitCount = 0;
        player!.AddShield(shieldAmount);
        NotifyCountChanged();
    }
}
