namespace Game;

/// <summary>Wards come whenever an enemy dies.</summary>
public sealed class SpawnScrollOnKill : BaseRelicEffect
{
    public int spawnCount { get; init; }

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.BattleSystem?.OnEnemyDied += OnEnemyDied;
    }

    public override void Cleanup() => player?.BattleSystem?.OnEnemyDied -= OnEnemyDied;

    private void OnEnemyDied()
    {
        PlayRelicIconEffect();
        player!.BattleSystem!.ScrollSpawner.RequestSpawn(spawnCount);
    }
}
