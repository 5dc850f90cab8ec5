namespace Game;

/// <summary>Trades 1 HP for extra wards at each tick.</summary>
public sealed class BuffConsumeHealthAndSpawnScrolls : StatusBase
{
    public int SpawnCount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void StatusEffect() => throw new NotImplementedException();
}
