namespace Game;

/// <summary>Counts the wards that one shot takes; every so many of them are worth something.</summary>
public abstract class WardsInShotEffect : BaseRelicEffect, IChecked
{
    private int count;

    public required int conditionCount { get; init; }

    public override int DisplayCount => count;

    IEnumerable<string> IChecked.Faults => conditionCount < 1 ? ["\"conditionCount\" has to be 1 or more."] : [];

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        if (conditionCount < 1) Log.Warning($"{GetType().Name} is never worth anything: it waits for {conditionCount} wards.");
        if (this.player is not { } owner) return;
        owner.ScrollCollector?.onScrollCollected += OnScrollCollected;
        owner.BattleSystem?.OnDeckCollectEnd += ResetCount;
        owner.BattleSystem?.OnMyTurnEnded += OnTurnEnded;
    }

    public override void Cleanup()
    {
        player?.ScrollCollector?.onScrollCollected -= OnScrollCollected;
        player?.BattleSystem?.OnDeckCollectEnd -= ResetCount;
        player?.BattleSystem?.OnMyTurnEnded -= OnTurnEnded;
        count = 0;
    }

    /// <summary>Enough wards have been taken. Answers false when the reward has to wait for the next ward.</summary>
    protected abstract bool TryReward();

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
