namespace Playtest;

/// <summary>Looks along some lines before each shot, as far as the game itself draws them, and takes the best.</summary>
internal sealed class Aim(Skill skill, Hand hand, Random chance)
{
    /// <summary>In degrees: flatter and steeper shots leave the field at once.</summary>
    private const int Lowest = 15, Highest = 165;

    /// <summary>How near to the line a ward is taken: by a blade, halfway on its flight, and by everything else.</summary>
    private const float ReachOfBlade = 0.45f, Reach = 0.2f;

    /// <summary>How far around a wall the ball takes wards that strikes it.</summary>
    private const float ReachOfBlow = 0.9f;

    private static readonly int wards = Layers.Mask(Layers.Spawnable);

    private readonly List<RayHit> hits = [];
    private readonly List<Collider> covered = [];
    private readonly HashSet<Scroll> touched = [];

    /// <summary>Shoots until the battle is decided, or gives it up when neither side can win.</summary>
    /// <returns>False when the battle stood still.</returns>
    public bool FightOut(PlayedGame game, BattleSystem battle)
    {
        const int Turns = 100, Patience = 300; // in seconds of play
        while (game.RunUntil(() => battle.Player.CanAim || battle.IsDecided, Patience))
        {
            if (battle.IsDecided || battle.Player.PlayerTurnCount > Turns) return true;
            Shoot(battle.Player);
            game.RunFrames(1);
        }
        return false;
    }

    /// <summary>Pulls, looks and lets go. The player must be allowed to aim.</summary>
    public void Shoot(Player player)
    {
        var aim = player.GlobalClickHandler!;
        aim.StartAiming();
        var flask = (player.WeaponBehavior as PotionWeaponBehavior)?.potionIcons.First(static icon => icon.Object.Active).potionType;
        var shield = WorthOfShield(player);
        var (best, most) = (0, float.NegativeInfinity);
        for (var line = 0; line < skill.Lines; line++)
        {
            var angle = chance.Next(Lowest, Highest + 1);
            Pull(aim, angle);
            Follow(player.ExpectedPathLine!.Points, player.WeaponBehavior!.WeaponData);
            if (flask is { } kind) Burst(kind, BurstOn(player.ExpectedPathLine.Points).Place);
            if (Value(shield) is var value && value > most) (best, most) = (angle, value);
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

    /// <summary>What the wards are worth that the shot would take. Who doesn't know the game counts them.</summary>
    /// <param name="shield">What shield is worth now, next to other times.</param>
    private float Value(float shield) => skill.KnowsGame
        ? touched.Sum(ward => Experience.Of(hand, ward.ScrollSO, ward.EffectiveUpgradeLevel) * (ward.ScrollSO.DeckType is eDeckType.Shield or eDeckType.ShieldCounter ? shield : 1))
        : touched.Count;

    /// <summary>More before a blow than when none will come.</summary>
    private static float WorthOfShield(Player player)
    {
        var blows = player.BaseStageManager!.AliveEnemies.SelectMany(static foe => foe.SetPatternList.Where(static step => step.patternName == EnemyPattern.Attack).Select(step => foe.EnemyComputeDamage(step.value)));
        return blows.Sum() > player.ShieldPoint ? 1.5f : 0.3f;
    }

    /// <summary>Finds the wards that a shot touches on its way.</summary>
    private void Follow(IReadOnlyList<Vector2> way, BaseWeaponData weapon)
    {
        touched.Clear();
        for (var i = 1; i < way.Count; i++)
        {
            Follow(way[i - 1], way[i] - way[i - 1], weapon is SwordWeaponData ? ReachOfBlade : Reach);
            if (weapon is ShotputWeaponData) TouchAround(way[i], ReachOfBlow);
        }
    }

    private void Follow(Vector2 from, Vector2 step, float reach = Reach)
    {
        if (step == Vector2.Zero) return;
        Physics.CircleCastAll(from, reach, Vector2.Normalize(step), step.Length(), wards, hits);
        foreach (var hit in hits) Touch(hit.Collider);
    }

    /// <summary>Adds what the flask would take that bursts there. It spins, so nobody knows beforehand where its drops fly.</summary>
    private void Burst(ePotionType kind, Vector2 place)
    {
        const float CircleRadius = 2.2f, DropWay = 5;
        if (kind == ePotionType.Circle)
        {
            TouchAround(place, CircleRadius);
            return;
        }
        foreach (var angle in kind == ePotionType.Cross ? (int[])[0, 90, 180, 270] : [75, 90, 105]) Follow(place, DropWay * Angle.Direction(angle));
    }

    private void TouchAround(Vector2 place, float radius)
    {
        Physics.OverlapCircle(place, radius, wards, covered);
        foreach (var collider in covered) Touch(collider);
    }

    private void Touch(Collider collider)
    {
        if (collider.Object.Get<Scroll>() is { IsCollected: false } ward) touched.Add(ward);
    }
}
