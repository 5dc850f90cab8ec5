namespace Game;

/// <summary>More wards lie on the field in the first turn.</summary>
public sealed class SpawnScrollsOnBattleStart : BaseStartBattleEffect
{
    public int spawnCount { get; init; }

    public override void ApplyEffect() => player!.BattleSystem!.ScrollSpawner.RequestSpawn(spawnCount);
}
