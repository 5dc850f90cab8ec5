namespace Game;

/// <summary>Counts the wards that come from the satchel after the first ones of the battle; every so many of them are worth something.</summary>
public abstract class WardsSpawnedEffect : BaseRelicEffect
{
    private int count;

    public required int threshold { get; init; }

    public override int DisplayCount => count;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        count = 0;
        ScrollSpawner.OnScrollSpawned += OnScrollSpawned;
    }

    public override void Cleanup() => ScrollSpawner.OnScrollSpawned -= OnScrollSpawned;

    protected abstract void Reward();

    private void OnScrollSpawned(bool isInitial)
    {
        if (isInitial) return;
        if (++count >= threshold)
        {
            count = 0;
            Reward();
        }
        NotifyCountChanged();
    }
}
