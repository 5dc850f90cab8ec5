/*
 * The tests shoot into a bare ShootingRange, first with its bow, and in some cases with a sword
 * set in its place. The usual order is PrepareForShot, which permits aiming, then Aim with a pull
 * opposite to the wanted flight, then Release. Whatever is compared with the flight, such as the
 * points of the line, is read before the release. A FlightRecord added to the shot afterwards
 * gathers its contacts, and RunUntil waits for the end of the shooting.
 */
namespace Game.Tests;

public sealed class ShotTests : IDisposable
{
    private readonly ShootingRange range = new(Bow());

    public void Dispose() => range.Dispose();

    /// <summary>
    /// A pull of 5 units is full power: 2.5 gives 0.5, and 10 is capped at 1. A pull of 0.5 gives
    /// only 0.1, below the bow's shootThreshold of 0.15, so nothing is shot and the player may aim
    /// again.
    /// </summary>
    [Theory]
    [InlineData(0.5f, null)]
    [InlineData(2.5f, 0.5f)]
    [InlineData(10f, 1f)]
    public void TheLengthOfTheDragIsThePowerOfTheShot(float length, float? power)
    {
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(-length, 0));
        range.Release();
        Assert.Equal(power, range.Shot?.DragPower);
        Assert.Equal(power is null, range.Player.CanAim);
        Assert.Empty(range.Faults);
    }

    /// <summary>
    /// The press comes before the permission, so there is no line at first. Once it is given, the
    /// old press still counts as the start: the pull (-3, -4) aims along (3, 4) at full power
    /// without a new press.
    /// </summary>
    [Fact]
    public void APullBegunTooEarlyCountsFromWhereItBegan()
    {
        range.Aim(new Vector2(-3, -4));
        Assert.Empty(range.Line);
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Run(0.1f);
        Assert.Equal(Angle.Of(new(3, 4)), Angle.Of(range.Line[1] - range.Line[0]), 0.1f);
        range.Release();
        Assert.Equal(1, range.Shot?.DragPower);
    }

    [Fact]
    public void TheLineSticksToTheHand()
    {
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(-4, -1));
        range.Pull(new Vector2(-1, -4), 0.15f);
        Assert.Equal(Angle.Of(new(1, 4)), Angle.Of(range.Line[1] - range.Line[0]), 0.5f);
        // The last pull gets no time to settle, yet the shot must leave along it and not along the
        // line drawn before.
        range.Pull(new Vector2(-4, -3), 0);
        range.Release();
        Assert.Equal(Angle.Of(new(4, 3)), range.Shot!.Object.Rotation, 0.1f);
    }

    /// <summary>The line promises every wall that the arrow will strike, and the arrow ends at the last of them.</summary>
    [Theory]
    [InlineData(-3f, -4f, false)]
    [InlineData(-4f, -2.6f, false)]
    [InlineData(1.2f, -5f, false)]
    [InlineData(-3f, -4f, true)]
    [InlineData(-4f, -2.6f, true)]
    [InlineData(-1f, -5f, true)]
    public void TheLineAndTheFlightAgreeAboutEveryBounce(float pullX, float pullY, bool hasObstacle)
    {
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(pullX, pullY));
        if (hasObstacle)
        {
            // Hangs near the middle of the stretch between the first and second bounce, so the
            // stretches after it change. The line then gets half a second to take the obstacle in.
            range.PlaceObstacle(GameDataManager.instance.Catalogue.Obstacles[0], (range.Line[1] + range.Line[2]) / 2 + new Vector2(0.2f, 0));
            range.Run(0.5f);
        }
        // The first point is the start at the hand. The other five match the bow's maxCollisions
        // of 5.
        var line = range.Line.Skip(1).ToArray();
        Assert.Equal(5, line.Length);

        range.Release();
        var flown = range.Shot!.Object.Add(new FlightRecord());
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 20));

        // The fifth contact ends the arrow and is not counted as a bounce, hence 5 contacts but 4
        // bounces.
        Assert.Equal((5, 4), (flown.Contacts.Count, range.Player.TurnBounceCount));
        Assert.InRange(flown.DistanceFrom(line), 0, 0.02f);
        Assert.Empty(range.Faults);
    }

    [Fact]
    public void TheArrowTakesEveryWardThatItsLineCrosses()
    {
        // The fixed seed gives the same wards in each run on the same runtime.
        var chance = new Random(7);
        var wards = Enumerable.Range(0, 60).Select(_ => range.Place(new(chance.Next(-64, 64) / 10f, chance.Next(6, 44) / 10f), chance.Next(360))).ToArray();
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(-3, -4));
        List<RayHit> hits = [];
        // Pairs each point of the line with the next and casts a ray along that stretch. The set
        // keeps a ward once, even if several stretches cross it.
        var crossed = range.Line.Zip(range.Line.Skip(1)).SelectMany(way =>
        {
            Physics.RayCastAll(way.First, Vector2.Normalize(way.Second - way.First), Vector2.Distance(way.First, way.Second), Layers.Mask(Layers.Spawnable), hits);
            return hits.Select(hit => hit.Collider.Object.Get<PaperDummy>()!).ToArray();
        }).ToHashSet();
        // Makes sure that the check below has enough to compare, and that some wards lie off the
        // line.
        Assert.InRange(crossed.Count, 10, 50);

        range.Release();
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 20));
        // Only one direction is checked: the arrow may also take wards that it merely brushes. The
        // next assert rules out that it takes them all.
        Assert.All(crossed, ward => Assert.True(ward.IsTaken));
        Assert.Contains(wards, ward => !ward.IsTaken);
    }

    [Fact]
    public void TheSlashTakesWhatItsBladeTouches()
    {
        range.Player.SetWeapon(Sword());
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(-3, -4));
        var way = Vector2.Normalize(range.Line[1] - range.Line[0]);
        var (near, far) = (Beside(0.85f), Beside(-1.3f));

        range.Release();
        // Stops at the first collision, before the slash could touch the far ward on its way back.
        Assert.True(range.RunUntil(() => range.Shot is { CurrentCollisionCount: 1 }, 2));
        Assert.Equal((true, false), (near.IsTaken, far.IsTaken));

        // A positive distance lies to the left of the flight, a negative one to the right. The
        // ward is turned so that its width of 0.7 lies across the way: its nearer edge is 0.85 -
        // 0.35 = 0.5 from the line on one side and 1.3 - 0.35 = 0.95 on the other.
        PaperDummy Beside(float distance) => range.Place(range.Line[0] + 3.5f * way + distance * new Vector2(-way.Y, way.X), Angle.Of(way) + 90);
    }

    /// <summary>The shot goes straight up, so that it crosses the place again.</summary>
    [Fact]
    public void AnObstacleThrowsAShotBackOnceAndIsGone()
    {
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(0, -5));
        var middle = (range.Line[0] + range.Line[1]) / 2;
        var obstacle = range.PlaceObstacle(GameDataManager.instance.Catalogue.Obstacles[0], middle);
        var (gone, destroyed) = (0, 0);
        obstacle.OnDissolved += () => gone++;
        BattleSystem.OnAnyObjectDestroyed += () => destroyed++;

        range.Release();
        // Kept in a variable, because the range only finds shots that are still alive.
        var shot = range.Shot!;
        Assert.True(range.RunUntil(() => shot.CurrentCollisionCount == 1, 2));
        // The first collision is near the middle of the stretch, so it was the obstacle and not
        // the wall that threw the shot back.
        Assert.InRange(Vector2.Distance(shot.Object.Position, middle), 0, 1.5f);
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 20));
        Assert.Equal((1, 1), (gone, destroyed));
        Assert.Empty(range.Faults);
    }

    [Fact]
    public void AMatGivesOneBounceForFreeAndTheLineKnowsIt()
    {
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(-3, -4));
        Assert.Equal(5, range.Line.Count - 1);
        // The mat goes where the line first meets a wall, so that the arrow is sure to strike it.
        var mat = range.PlaceMat(range.Line[1]);
        range.Run(0.1f);
        var line = range.Line.Skip(1).ToArray();

        range.Release();
        var flown = range.Shot!.Object.Add(new FlightRecord());
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 20));
        Assert.False(mat.col.Enabled);
        // Five collisions from the bow and one that the mat does not charge for. Its collider is
        // off afterwards, so it gives this only once.
        Assert.Equal((6, 6), (line.Length, flown.Contacts.Count));
        Assert.InRange(flown.DistanceFrom(line), 0, 0.02f);
        Assert.Empty(range.Faults);
    }

    /// <summary>
    /// Pulls of 2, 3 and 4 are powers of 0.4, 0.6 and 0.8, between which the speed and lifetime of
    /// the slash vary.
    /// </summary>
    [Theory]
    [InlineData(2f)]
    [InlineData(3f)]
    [InlineData(4f)]
    public void TheLineOfTheSwordEndsWhereTheSlashDoes(float pull)
    {
        range.Player.SetWeapon(Sword());
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(pull * Vector2.Normalize(new(-3, -4)));
        var end = range.Line[^1];

        range.Release();
        var flown = range.Shot!.Object.Add(new FlightRecord());
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 20));
        Assert.InRange(Vector2.Distance(flown.End, end), 0, 0.4f);
        // With fewer than five contacts it is not the limit of collisions that ended the slash, so
        // the line has to foresee its end in another way.
        Assert.True(flown.Contacts.Count < 5);
        Assert.Empty(range.Faults);
    }

    /// <summary>Whoever dodges lets it fly past, and all the others too.</summary>
    [Theory]
    [InlineData(false, 15)]
    [InlineData(true, 20)]
    public void AShotAlongTheGroundStrikesTheFirstEnemyAndEnds(bool isDodged, int hp)
    {
        var (near, far) = (range.PlaceEnemy(20), range.PlaceEnemy(20));
        if (isDodged) near.Give(eBuffType.Avoidance, 1);
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(-5, 0));
        range.Release();
        var shot = range.Shot!.Object;
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 2));
        // The bow's damage of 5 leaves 15 of 20. After the dodge both enemies keep 20, so the shot
        // does not strike the second in place of the first.
        Assert.Equal((hp, 20), (near.CurrentHp, far.CurrentHp));
        Assert.Equal(isDodged, shot.Position.X > far.Object.Position.X);
        Assert.Empty(range.Faults);
    }

    /// <summary>The obstacle hangs so low that the shot is not in the fog yet.</summary>
    [Fact]
    public void AShotThrownBackOnTheThresholdOfTheFogStrikesWhomItMeets()
    {
        var enemy = range.PlaceEnemy(20);
        range.PlaceObstacle(GameDataManager.instance.Catalogue.Obstacles[0], new(-1.5f, 0.5f));
        range.Player.PrepareForShot(isDisarrayed: false);
        // The minus turns the wanted direction of flight, 48 degrees, into the pull. Its length of
        // 5 gives full power.
        range.Aim(-5 * Angle.Direction(48));
        range.Release();
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 2));
        Assert.Equal(15, enemy.CurrentHp);
    }

    [Fact]
    public void TheArrowOfAnEnemyPassesOtherEnemies()
    {
        var (archer, other) = (range.PlaceEnemy(20), range.PlaceEnemy(20));
        var arrow = Scenes.Add(Shots.EnemyArrow(), archer.Object.Position + new Vector2(0.2f, 1)).Get<DragProjectile>()!;
        arrow.Initialise(archer, 1, range.Player.WeaponBehavior!.WeaponData);
        arrow.AddMaxCollisionCount(5);
        arrow.Shoot(20);
        Assert.True(range.RunUntil(() => arrow.CurrentCollisionCount == 1, 2));
        // The enemy beside the archer is unhurt, and the arrow still has the five collisions
        // granted above as its maximum.
        Assert.Equal((20, 5), (other.CurrentHp, arrow.MaxCollisions));
        Assert.Empty(range.Faults);
    }

    /// <summary>Weak shots fall in an arc, at walls, on the ground or back into the fog; whatever they do, the battle goes on.</summary>
    [Theory]
    [InlineData(0, -1)]
    [InlineData(-1, 0)]
    [InlineData(-1, 1)]
    [InlineData(1, -0.2f)]
    public void AWeakShotEndsToo(float pullX, float pullY)
    {
        range.Player.PrepareForShot(isDisarrayed: false);
        // A pull of 1.5 is a power of 0.3, which lies between the shootThreshold of 0.15 and the
        // weakShootThreshold of 0.35: enough to shoot, but weakly.
        range.Aim(Vector2.Normalize(new(pullX, pullY)) * 1.5f);
        range.Release();
        Assert.NotNull(range.Shot);
        Assert.True(range.RunUntil(() => range.Player.IsShootingActionFinished, 21));
        Assert.Empty(range.Faults);
    }

    /// <summary>
    /// TurnOver withdraws the permission in the middle of an aim. A drawn aim loses its line and
    /// the release shoots nothing; an automatic aim must not shoot by itself within the next
    /// second.
    /// </summary>
    [Fact]
    public void AnAimEndsWithThePermissionToAim()
    {
        range.Player.PrepareForShot(isDisarrayed: false);
        range.Aim(new Vector2(-3, -4));
        range.Player.TurnOver();
        Assert.Empty(range.Line);
        range.Release();
        Assert.Null(range.Shot);

        range.Player.PrepareForShot(isDisarrayed: true);
        range.Player.StartAutoAiming();
        range.Player.TurnOver();
        Assert.False(range.RunUntil(() => range.Shot.Exists, 1));
        Assert.Empty(range.Faults);
    }

    /// <summary>
    /// The numbers are relied on by the tests: damage 5 takes an enemy from 20 to 15, maxCollisions
    /// gives the line its five points, and the thresholds are compared with the drag power from 0
    /// to 1.
    /// </summary>
    internal static WeaponSO Bow() => new()
    {
        CodeName = "Bow",
        weaponBehavior = Weapons.Bow,
        WeaponData = new BowWeaponData
        {
            damage = 5,
            maxCollisions = 5,
            shootThreshold = 0.15f,
            weakShootThreshold = 0.35f,
            minSpeed = 8,
            maxSpeed = 20,
            defaultDragEffectSet = Shooting(Shots.Arrow),
            defaultDeckEffectSet = Shooting(Shots.WardArrow),
        },
    };

    /// <summary>
    /// Unlike the bow it has ranges for size and lifetime, so a slash can end before its five
    /// collisions are used up.
    /// </summary>
    private static WeaponSO Sword() => new()
    {
        CodeName = "Sword",
        weaponBehavior = Weapons.Sword,
        WeaponData = new SwordWeaponData
        {
            maxCollisions = 5,
            shootThreshold = 0.15f,
            weakShootThreshold = 0.35f,
            minSpeed = 6,
            maxSpeed = 16,
            minSize = 0.9f,
            maxSize = 1.4f,
            minLifetime = 0.5f,
            maxLifetime = 1.5f,
            defaultDragEffectSet = Shooting(Shots.Slash),
            defaultDeckEffectSet = Shooting(Shots.WardSlash),
        },
    };

    /// <summary>
    /// Wraps one template as a set with a single effect in the projectile phase, the form in which
    /// both weapons take their shots.
    /// </summary>
    private static SingleEffectSet Shooting(Template shot) =>
        new() { SingleEffects = new() { phaseEffects = [new() { phase = eEffectPhase.Projectile, prefab = shot }] } };
}
