namespace Game;

/// <summary>Trades 1 HP of the player for extra wards at each tick.</summary>
public sealed class BuffConsumeHealthAndSpawnScrolls : SizedStatus
{
    /// <summary>The wards of each tick.</summary>
    public int SpawnCount { get => Size; set => Size = value; }

    public override void StatusEffect()
    {
        if (Owner is not Player player) return;
        player.SelfConsumeHP(1);
        if (!player.CanAct || !ScrollSpawner.instance.Exists) return;
        ScrollSpawner.instance.RequestSpawn(SpawnCount);
        player.PlayPositiveAnim();
    }
}
