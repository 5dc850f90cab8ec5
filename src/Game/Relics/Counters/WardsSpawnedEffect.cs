namespace Game;

/// <summary>Counts the wards that come from the satchel after the first ones of the battle; every so many of them are worth something.</summary>
public abstract class WardsSpawnedEffect : BaseRelicEffect
{
    private int count;

    public required int threshold { get; init; }

    public override int DisplayCount => count;

    protected abstract void Reward();

    protected override void Join(Player player)
    {
        count = 0;
        ScrollSpawner.OnScrollSpawned += OnScrollSpawned;
    }

    protected override void Leave(Player player) => ScrollSpawner.OnScrollSpawned -= OnScrollSpawned;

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
