namespace Game;

/// <summary>Trades 1 HP of the player for extra wards at each tick.</summary>
public sealed class BuffConsumeHealthAndSpawnScrolls : StatusBase
{
    public int SpawnCount { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), SpawnCount];

    /// <param name="extraData">The wards of each tick.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int count) SpawnCount = count;
    }

    public override void StatusEffect()
    {
        if (Owner is not Player player) return;
        player.SelfConsumeHP(1);
        if (!ScrollSpawner.instance.Exists) return;
        ScrollSpawner.instance.RequestSpawn(SpawnCount);
        player.PlayPositiveAnim();
    }
}
