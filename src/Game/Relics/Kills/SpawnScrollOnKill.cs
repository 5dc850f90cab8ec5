/*
 * Each enemy death asks the battle's spawner for a fixed number of wards: with spawnCount 2, three
 * deaths ask for 6 in all.
 */
namespace Game;

/// <summary>Wards come whenever an enemy dies.</summary>
public sealed class SpawnScrollOnKill : BaseRelicEffect
{
    public int spawnCount { get; init; }

    protected override void Join(Player player) => player.BattleSystem?.OnEnemyDied += OnEnemyDied;

    protected override void Leave(Player player) => player.BattleSystem?.OnEnemyDied -= OnEnemyDied;

    private void OnEnemyDied()
    {
        PlayRelicIconEffect();
        player!.BattleSystem!.ScrollSpawner.RequestSpawn(spawnCount);
    }
}
