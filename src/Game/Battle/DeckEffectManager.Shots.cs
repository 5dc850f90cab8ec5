/*
 * Handles two effects that share no state: mats laid on the walls, and shots that split at a ward.
 * Mats are tracked in a list that is cleaned only when ActiveReflectMatCount is read, so other
 * readers must clean it first or check each mat. Split shots are counted until OnTurnStart resets
 * the count. HandleOnAiming is hooked to the player's aiming in OnStart.
 */
namespace Game;

// What changes the way of the player's shots: mats on the walls, and shots that split.
public sealed partial class DeckEffectManager
{
    private const float splitSpeed = 12;

    private readonly List<ReflectMat> activeReflectMats = [];

    /// <summary>Split shots since the player's turn began.</summary>
    private int splitcountOnTurn;

    public Template? splitProjectile { get; init; }

    public Template? reflectMat { get; init; }
    public SceneObject[] topBottomSpawnPoints { get; init; } = [];

    /// <summary>The names of all these places say on which wall they are.</summary>
    public SceneObject[] leftRightSpawnPoints { get; init; } = [];
    public AudioClip? matSpawnSnd { get; init; }

    public int ActiveReflectMatCount
    {
        get
        {
            // Reading the count also drops mats that are gone or inactive, which frees their
            // places.
            activeReflectMats.RemoveAll(static mat => mat is not { Exists: true, Object.Active: true });
            return activeReflectMats.Count;
        }
    }

    /// <summary>Lays mats on free places of the walls.</summary>
    public void SpawnReflectMat(int count)
    {
        if (reflectMat is null) return;
        SceneObject[] points = [.. topBottomSpawnPoints, .. leftRightSpawnPoints];
        for (; count > 0; count--)
        {
            // This check must precede the search below: it removes stale mats, whose parents would
            // be read there, and stops before the pick could face an empty array. The mats still
            // owed are then dropped.
            if (ActiveReflectMatCount >= points.Length)
            {
                Log.Info("반사 매트를 생성할 빈 공간이 없습니다.");
                return;
            }
            var point = Rng.Pick(Array.FindAll(points, free => !activeReflectMats.Exists(mat => mat.Object.Parent == free)));
            LayMat(reflectMat, point, topBottomSpawnPoints.Contains(point) ? ReflectMat.eMatType.Long : ReflectMat.eMatType.Short);
        }
    }

    /// <summary>Splits a shot at the ward it hit, towards the wards around, but not the nearest.</summary>
    public void OnProjectileHitScroll(Scroll hitScroll, DragProjSnapshot hitProjSnapshot, int splitCount)
    {
        // The collider is needed later, when Split tells the new shot to ignore it.
        if (!BattleSystem.Exists || !ScrollSpawner.Exists || !hitScroll.collider2d.Exists) return;
        var origin = hitScroll.Object.Position;
        Vector2[] targets =
        [
            .. ScrollSpawner.WardsOnField.Where(scroll => scroll != hitScroll)
                .Select(static scroll => scroll.Object.Position)
                .OrderBy(place => Vector2.Distance(place, origin)),
        ];
        if (targets.Length == 0)
        {
            Log.Info("남은 부적이 없어 랜덤 방향으로 분열");
            for (var i = 0; i < splitCount; i++) Split(hitScroll, hitProjSnapshot, Rng.Range(0f, 360f));
            return;
        }
        // With wards at distances 1, 2 and 3 and a splitCount of 2, shots go to those at 2 and 3.
        // A splitCount of 5 still gives two shots, as each ward is aimed at once. A lone ward is
        // not skipped.
        foreach (var target in targets.Skip(targets.Length > 1 ? 1 : 0).Take(splitCount)) Split(hitScroll, hitProjSnapshot, Angle.Of(target - origin));
    }

    private void LayMat(Template template, SceneObject point, ReflectMat.eMatType type)
    {
        var mat = Pools.Take(template, point).Get<ReflectMat>()!;
        activeReflectMats.Add(mat);
        AudioController.PlaySound(matSpawnSnd);
        var size = mat.SetDesign(type);
        // The first side whose name occurs in the place's name wins, with case respected; without
        // a match the enum's zero value results.
        mat.MatSide = Array.Find(Enum.GetValues<ReflectMat.eMatSide>(), side => point.Name.Contains(side.ToString()));
        // The mat starts at full height without width, and unrolls to the size that SetDesign
        // returned.
        mat.Object.LocalScale = size with { X = 0 };
        mat.Object.ScaleTo(size, 0.3f).Ease(Ease.OutBack);
    }

    /// <summary>Mats before the combatants make room for the aim.</summary>
    private void HandleOnAiming(bool isAiming)
    {
        foreach (var mat in activeReflectMats)
            if (mat is { Exists: true, IsBottomMat: true, Object.Active: true }) mat.FadeAlpha(isAiming ? 0.2f : 1, 0.3f);
    }

    private void Split(Scroll hitScroll, DragProjSnapshot snapshot, float angle)
    {
        if (splitProjectile is null) return;
        var shot = Scenes.Add(splitProjectile(), hitScroll.Object.Position, angle);
        // The shot starts on top of the ward it came from, so it must ignore that ward before it
        // is set moving.
        foreach (var collider in shot.GetAllInChildren<Collider>()) Physics.Ignore(collider, hitScroll.collider2d!);
        shot.Get<SplitProjectile>()!.InitAndShoot(snapshot, splitSpeed);
        // The fifth split shot of a turn is the first to unlock this.
        if (++splitcountOnTurn > 4) AchievementManager.Unlock(eAchievement.Battle_Split_16);
    }
}
