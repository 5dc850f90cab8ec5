namespace Game;

// The small allies of both sides.
public sealed partial class DeckEffectManager
{
    private const int MostOfASide = 3;

    public Template? wisp { get; init; }
    public Template? wispSpawnEffect { get; init; }
    public AudioClip? wispSpawnSnd { get; init; }
    public Template? wispDestroyEffect { get; init; }
    public AudioClip? wispDestroySnd { get; init; }
    public SceneObject[] spawnPoints { get; init; } = [];
    public SceneObject[] spawnEnemyPoints { get; init; } = [];

    /// <summary>The summons of both sides, in the order in which they act.</summary>
    public List<SummonedEntity> ActiveSummons { get; } = [];

    /// <summary>Lights a lantern; false when there is no room for one on the owner's side.</summary>
    public bool SummonWisp(Entity owner, int duration, int damage)
    {
        var isPlayers = owner.IsPlayer;
        if (wisp is null || CountOf(isPlayers) >= MostOfASide || Array.Find(isPlayers ? spawnPoints : spawnEnemyPoints, IsFree) is not { } point) return false;
        Show(wispSpawnEffect, wispSpawnSnd, point.Position);
        var lantern = Scenes.Add(wisp(), point.Position).Get<SummonedEntity>()!;
        lantern.Setup(owner, duration, damage);
        ActiveSummons.Add(lantern);
        if (isPlayers && CountOf(isPlayers) == MostOfASide) AchievementManager.Unlock(eAchievement.Battle_Wisps_12);
        return true;
    }

    public void UnregisterSummon(SummonedEntity summon)
    {
        Show(wispDestroyEffect, wispDestroySnd, summon.Object.Position);
        ActiveSummons.Remove(summon);
    }

    /// <summary>The summons have acted; those whose turns are over leave.</summary>
    public void EndAttack()
    {
        foreach (var summon in ActiveSummons.ToArray().Reverse()) summon.Alive()?.CheckRemainTurn();
    }

    private int CountOf(bool isPlayers) => ActiveSummons.Count(summon => summon.IsOwnerPlayer == isPlayers);

    private bool IsFree(SceneObject point) => !ActiveSummons.Exists(summon => Vector2.Distance(summon.Object.Position, point.Position) < 0.1f);

    private static void Show(Template? effect, AudioClip? sound, Vector2 place)
    {
        if (effect is null) return;
        Pools.Show(effect, place, 1);
        AudioController.PlaySound(sound);
    }
}
