namespace Game;

/// <summary>Counts the wards that the shots of a battle take; every so many of them are worth something.</summary>
public abstract class WardsInBattleEffect : BaseRelicEffect
{
    private int hitCount;

    public required int hitThreshold { get; init; }

    public override int DisplayCount => hitCount;

    protected abstract void Reward();

    protected override void Join(Player player)
    {
        player.ScrollCollector?.onScrollCollected += OnScrollHit;
        hitCount = 0;
    }

    protected override void Leave(Player player) => player.ScrollCollector?.onScrollCollected -= OnScrollHit;

    private void OnScrollHit(CollectedScroll collected)
    {
        hitCount++;
        Log.Info($"현재 수집한 부적 :{hitCount}");
        if (hitCount >= hitThreshold)
        {
            hitCount = 0;
            Reward();
        }
        NotifyCountChanged();
    }
}
