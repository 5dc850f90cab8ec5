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

    /// <summary>Brings a lantern for the player, if there is room for one.</summary>
    public void SummonWisp(Player owner, int duration, int damage)
    {
        if (Summon(spawnPoints, isPlayers: true) is not { } summon) return;
        summon.Setup(owner, duration, damage);
        ActiveSummons.Add(summon);
        if (CountOf(isPlayers: true) == MostOfASide) AchievementManager.Unlock(eAchievement.Battle_Wisps_12);
    }

    public void SummonWisp(Enemy owner, int duration, int damage)
    {
        if (Summon(spawnEnemyPoints, isPlayers: false) is not { } summon) return;
        summon.Setup(owner, duration, damage);
        ActiveSummons.Add(summon);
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

    private SummonedEntity? Summon(SceneObject[] points, bool isPlayers)
    {
        if (wisp is null || CountOf(isPlayers) >= MostOfASide || Array.Find(points, IsFree) is not { } point) return null;
        Show(wispSpawnEffect, wispSpawnSnd, point.Position);
        return Scenes.Add(wisp(), point.Position).Get<SummonedEntity>();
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
