namespace Game;

/// <summary>Wards come when the player is hit for the first time in a battle.</summary>
public sealed class SpawnScrollsOnFirstHitEffect : BaseRelicEffect
{
    public int spawnCount { get; init; }

    /// <summary>Any wards, in place of those from the satchel.</summary>
    public bool useRandomSpawn { get; init; }

    protected override void Join(Player player)
    {
        SetAvailable(true);
        player.OnDamaged += OnPlayerDamaged;
    }

    protected override void Leave(Player player) => player.OnDamaged -= OnPlayerDamaged;

    private void OnPlayerDamaged(Entity? attacker)
    {
        if (!IsAvailable) return;
        SetAvailable(false);
        PlayRelicIconEffect();
        var spawner = player!.BattleSystem!.ScrollSpawner;
        if (useRandomSpawn) spawner.SpawnRandomScrollsByType(spawnCount);
        else spawner.RequestSpawn(spawnCount);
    }
}
