using System.Numerics;
using Engine;
using Game;
using static Engine.Running;

namespace Playtest;

/// <summary>Looks along some lines before each shot, as far as the game itself draws them, and takes the best.</summary>
internal sealed class Aim(Skill skill, Random chance)
{
    /// <summary>In degrees: flatter and steeper shots leave the field at once.</summary>
    private const int Lowest = 15, Highest = 165;

    /// <summary>How near to the line a ward is taken.</summary>
    private const float Reach = 0.2f;

    private static readonly int wards = Layers.Mask(Layers.Spawnable);

    private readonly List<RayHit> hits = [];
    private readonly List<Collider> covered = [];
    private readonly HashSet<Scroll> touched = [];

    /// <summary>Pulls, looks and lets go. The player must be allowed to aim.</summary>
    public void Shoot(Player player)
    {
        var (aim, sight) = (player.GlobalClickHandler!, Sight.Of(player.BaseStageManager!));
        var patience = Patience(sight);
        aim.StartAiming();
        var flask = (player.WeaponBehavior as PotionWeaponBehavior)?.potionIcons.First(static icon => icon.Object.Active).potionType;
        var (best, most) = (0, float.NegativeInfinity);
        for (var line = 0; line < skill.Lines; line++)
        {
            var angle = chance.Next(Lowest, Highest + 1);
            Pull(aim, angle);
            Follow(player.ExpectedPathLine!.Points);
            if (flask is { } kind) Burst(kind, BurstOn(player.ExpectedPathLine.Points).Place);
            if (Value(player, sight, patience) is var value && value > most) (best, most) = (angle, value);
        }
        Pull(aim, best);
        var way = BurstOn(player.ExpectedPathLine!.Points).Way;
        aim.ReleaseAiming();
        if (flask is not null && player.WeaponBehavior!.AliveDragProjectiles is [var thrown]) thrown.Object.Add(new LettingGo(way));
    }

    /// <summary>An aim that is pulled anew need not turn from the last one to this one.</summary>
    private static void Pull(GlobalClickHandler aim, float angle)
    {
        aim.AimingKeyBoard(angle + 180, 0);
        aim.AimingKeyBoard(angle + 180, 1);
    }

    /// <summary>A flask bursts best between its last two walls. Tells where that is, and how far it then has flown.</summary>
    private static (Vector2 Place, float Way) BurstOn(IReadOnlyList<Vector2> way)
    {
        var length = 0f;
        for (var i = 1; i < way.Count; i++) length += Vector2.Distance(way[i - 1], way[i]);
        return way.Count < 2 ? (default, float.PositiveInfinity) : ((way[^2] + way[^1]) / 2, length - Vector2.Distance(way[^2], way[^1]) / 2);
    }

    /// <summary>What the next shot gains when this one attacks nobody.</summary>
    private static float Patience(Sight sight)
    {
        const int NextShot = 5;
        return NextShot * GameDataManager.instance.Satchel.Wards.DeckList.Average(ward => Worth(true, ward) - Worth(false, ward));

        float Worth(bool hasHeldBack, DeckData ward) => Judgement.Of((ScrollSO)ward.SO, ward.UpgradeLevel, sight with { HasHeldBack = hasHeldBack }).Sum;
    }

    /// <summary>What the wards are worth that the shot would take.</summary>
    private float Value(Player player, Sight sight, float patience)
    {
        if (!skill.KnowsGame) return touched.Count;
        var counters = touched.Count(static ward => ward.ScrollSO.DeckType is eDeckType.Counter or eDeckType.AttackCounter or eDeckType.ShieldCounter);
        sight = sight with { Taken = touched.Count, Counters = counters, Bounces = player.ExpectedPathLine!.Points.Count - 2 };
        var sum = touched.Aggregate(new Worth(), (sum, ward) => sum + Judgement.Of(ward.ScrollSO, ward.EffectiveUpgradeLevel, sight));
        if (sum.Damage == 0) sum += new Worth(Later: patience);
        return player.BaseStageManager!.AliveEnemies is { Count: > 0 } foes ? Weigh(sum, player, foes) : sum.Sum;
    }

    /// <summary>Who falls strikes no more, and shield against nothing is worth nothing.</summary>
    private static float Weigh(Worth shot, Player player, List<Enemy> foes)
    {
        const float Life = 1.3f; // a point of the pupil's, next to one of a foe's
        var (left, done, coming, spared) = (shot.Damage, 0f, 0f, 0f);
        foreach (var foe in foes)
        {
            var blows = foe.SetPatternList.Sum(step => step.patternName == EnemyPattern.Attack ? foe.EnemyComputeDamage(step.value) : step.patternName == EnemyPattern.Ability ? 4 : 0);
            var hurt = Math.Min(left, foe.CurrentHp + foe.ShieldPoint);
            (left, done, coming) = (left - hurt, done + hurt, coming + blows);
            if (hurt >= foe.CurrentHp + foe.ShieldPoint) spared += blows + 3;
        }
        var covered = Math.Min(player.ShieldPoint + shot.Cover, coming - Math.Min(coming, spared));
        return done + Life * (spared + covered) + (left > 0 ? 0 : shot.Later);
    }

    /// <summary>Finds the wards that a shot touches on its way.</summary>
    private void Follow(IReadOnlyList<Vector2> way)
    {
        touched.Clear();
        for (var i = 1; i < way.Count; i++) Follow(way[i - 1], way[i] - way[i - 1]);
    }

    private void Follow(Vector2 from, Vector2 step)
    {
        if (step == Vector2.Zero) return;
        Physics.CircleCastAll(from, Reach, Vector2.Normalize(step), step.Length(), wards, hits);
        foreach (var hit in hits) Touch(hit.Collider);
    }

    /// <summary>Adds what the flask would take that bursts there. It spins, so nobody knows beforehand where its drops fly.</summary>
    private void Burst(ePotionType kind, Vector2 place)
    {
        const float CircleRadius = 2.2f, DropWay = 5;
        if (kind == ePotionType.Circle)
        {
            Physics.OverlapCircle(place, CircleRadius, wards, covered);
            foreach (var collider in covered) Touch(collider);
            return;
        }
        foreach (var angle in kind == ePotionType.Cross ? (int[])[0, 90, 180, 270] : [75, 90, 105]) Follow(place, DropWay * Angle.Direction(angle));
    }

    private void Touch(Collider collider)
    {
        if (collider.Object.Get<Scroll>() is { IsCollected: false } ward) touched.Add(ward);
    }
}
