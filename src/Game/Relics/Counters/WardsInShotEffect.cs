namespace Game;

/// <summary>Counts the wards that one shot takes; every so many of them are worth something.</summary>
public abstract class WardsInShotEffect : BaseRelicEffect, IChecked
{
    private int count;

    public required int conditionCount { get; init; }

    public override int DisplayCount => count;

    IEnumerable<string> IChecked.Faults => conditionCount < 1 ? ["\"conditionCount\" has to be 1 or more."] : [];

    /// <summary>Enough wards have been taken. Answers false when the reward has to wait for the next ward.</summary>
    protected abstract bool TryReward();

    protected override void Join(Player player)
    {
        player.ScrollCollector?.onScrollCollected += OnScrollCollected;
        player.BattleSystem?.OnDeckCollectEnd += ResetCount;
        player.BattleSystem?.OnMyTurnEnded += OnTurnEnded;
    }

    protected override void Leave(Player player)
    {
        player.ScrollCollector?.onScrollCollected -= OnScrollCollected;
        player.BattleSystem?.OnDeckCollectEnd -= ResetCount;
        player.BattleSystem?.OnMyTurnEnded -= OnTurnEnded;
        count = 0;
    }

    protected virtual void OnTurnEnded() => ResetCount();

    private void OnScrollCollected(CollectedScroll collected)
    {
        count++;
        while (conditionCount > 0 && count >= conditionCount && TryReward())
        {
            count -= conditionCount;
            PlayRelicIconEffect();
        }
        NotifyCountChanged();
    }

    private void ResetCount()
    {
        count = 0;
        NotifyCountChanged();
    }
}
