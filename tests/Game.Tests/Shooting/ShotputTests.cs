/*
 * Plays real battles as Pebble and checks the record that a throw sets, the flight of the ball
 * against the line shown before it, and the board that shows the metres. xUnit makes a new
 * instance for each case, so each starts with its own battle, and Dispose ends it. The tests that
 * need a flight call Throw, which waits for the aim, keeps the promised line and lets go; Metres
 * then reads the measured way back from the text on the board.
 */
using System.Globalization;

namespace Game.Tests;

/// <summary>Pebble's ball in a real battle.</summary>
public sealed class ShotputTests : IDisposable
{
    private readonly PlayedBattle battle = new(new BattleSetup { Pupil = "Pebble", Enemies = "BroomImp SandalImp", Relics = "" });

    private ShotputWeaponBehavior Weapon => (ShotputWeaponBehavior)battle.Player.WeaponBehavior!;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void ARecordBeatsTheThrowBefore()
    {
        Assert.True(battle.UntilAim());
        var ward = GameDataManager.instance.Catalogue.Wards.Find(ward => ward.CodeName == "FartherStill")!;
        // A known number that is far from used up: 500 after a use means that the ward did not
        // strike, anything less means that it did.
        battle.Enemies[0].SetStat(new SaveStats(500, 500));

        // Each throw is measured against the one before, not against the best: 7.25 after 7.30 is
        // no record, but 7.26 after 7.25 is one, though it is below 7.30. The board takes the new
        // number in both cases.
        Assert.True(Weapon.TryUpdateRecord(7.30f));
        Assert.Equal("7.30m", Weapon.distanceText.Text);
        Assert.False(Weapon.TryUpdateRecord(7.25f));
        Assert.Equal("7.25m", Weapon.distanceText.Text);
        Assert.Equal(500, HpAfterUse());
        Assert.True(Weapon.TryUpdateRecord(7.26f));
        Assert.True(HpAfterUse() < 500);

        int HpAfterUse()
        {
            // Runs the first effect of the ward at level 0 on the player and gives it two seconds
            // to strike, so the health read afterwards tells whether the last throw counted as a
            // record.
            battle.Player.Start(ward.GetEffectsByLevel(0)[0].Execute(new(battle.Player, ward)));
            battle.Game.Run(2);
            return battle.Enemies[0].CurrentHp;
        }
    }

    [Fact]
    public void AClickOnItsBoardTellsWhatTheNumberIs()
    {
        Assert.True(battle.UntilAim());
        battle.Game.Click(Weapon.recordBox.Position);
        Assert.Contains(Texts["WeaponSO/LastThrow_Name"], GameDataManager.instance.DescManager.Object.GetAllInChildren<Label>().Select(label => label.Text));
        // The click comes while the player may aim, so it must not count as a shot as well.
        Assert.Equal(0, battle.Player.PlayerShotCount);
    }

    /// <summary>The way counts until the ball drops; what it breaks are walls, not the lower edge of the fog.</summary>
    [Theory]
    [InlineData(45)]
    [InlineData(70)]
    [InlineData(110)]
    public void TheBallShakesWallsMeasuresItsWayAndDrops(float angle)
    {
        var (ball, line) = Throw(angle);
        // The first point is the start, not a wall. A corner at a height of 0.3 or less is the
        // lower edge of the fog, which shakes nothing.
        var shaken = line.Skip(1).Count(turn => turn.Y > 0.3f);
        Assert.True(battle.Game.RunUntil(() => ball.IsFalling, 20));
        // Pairs each point with the next and adds the distances: (0, 0), (3, 4), (3, 10) would
        // give 5 + 6 = 11.
        Assert.Equal(line.Zip(line.Skip(1), Vector2.Distance).Sum(), Metres(), 0.7f);
        Assert.True(Weapon.IsRecordUpdatedThisTurn);
        Assert.Equal(shaken, battle.Player.PlayerStateManager!.ExplosionCountThisTurn);

        var way = Metres();
        Assert.True(battle.Game.RunUntil(() => !ball.Exists, 3));
        Assert.InRange(ball.Object.Position.Y, Stage.Ground, Stage.Ground + 0.6f);
        // The fall adds nothing to the metres, but reaching the ground adds one explosion to those
        // of the walls.
        Assert.Equal((way, shaken + 1), (Metres(), battle.Player.PlayerStateManager.ExplosionCountThisTurn));
        Assert.True(battle.UntilNext());
        Assert.Empty(battle.Faults);
    }

    /// <summary>It takes along what it falls through, also what is tied.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheBallDropsWhereThePlayerLetsGo(bool isOverTied)
    {
        Assert.True(battle.UntilAim());
        var enemy = battle.Enemies[0];
        Scroll[] wards = [.. battle.Battle.ScrollSpawner.WardsOnField];
        if (isOverTied)
        {
            // One ward hangs just behind the enemy in the way of the falling ball, its partner far
            // to the left, so the ball meets a ward that is tied.
            wards[0].SetInitPosition(new(enemy.Object.Position.X + 0.3f, 1.2f));
            wards[1].SetInitPosition(new(-5, 4));
            battle.Game.RunFrames(2);
            LineObstruction.Grow(wards[0], wards[1]);
        }
        var (ball, line) = Throw(45);
        // Stopping half a unit short leaves the ball room to fly on during the ten frames of the
        // press.
        Assert.True(battle.Game.RunUntil(() => ball.Object.Position.X > enemy.Object.Position.X - 0.5f, 3));
        var hp = enemy.CurrentHp;
        battle.Game.Input.Press();
        battle.Game.RunFrames(10);
        // Pressing alone changes nothing; the release lets the ball drop.
        Assert.False(ball.IsFalling);
        // The straight distance from the start is the whole way only because the ball has met no
        // wall yet.
        var way = Vector2.Distance(line[0], ball.Object.Position);
        battle.Game.Input.Release();
        battle.Game.RunFrames(1);
        Assert.True(ball is { IsFalling: true, CanTouch: false, CurrentCollisionCount: 0 });
        Assert.Equal(way, Metres(), 0.1f);
        Assert.True(battle.Game.RunUntil(() => !ball.Exists, 0.7f));
        Assert.True(battle.Game.RunUntil(() => battle.Player.IsShootingActionFinished, 5));
        Assert.Equal(isOverTied, wards[0].IsCollected);
        // Exactly one hit: the fall must not strike the same enemy twice.
        Assert.Equal(hp - Weapon.WeaponData.damage, enemy.CurrentHp);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheBoardIsThereForShotsOnly()
    {
        Assert.False(Weapon.recordBox.Active);
        Assert.True(battle.UntilAim());
        Assert.True(Weapon.recordBox.Active);
        battle.EndTurn();
        Assert.False(Weapon.recordBox.Active);
        Assert.True(battle.UntilNext());
        foreach (var enemy in battle.Battle.AliveEnemies) enemy.TakeDamage(999, battle.Player);
        Assert.True(battle.Game.RunUntil(() => battle.Battle.IsDecided, 5));
        battle.Game.RunFrames(1);
        Assert.False(Weapon.recordBox.Active);
    }

    /// <summary>
    /// The board writes a point whatever the culture of the machine, so "7.30m" must be read as 7.3
    /// everywhere.
    /// </summary>
    private float Metres() => float.Parse(Weapon.distanceText.Text.TrimEnd('m'), CultureInfo.InvariantCulture);

    /// <summary>The ball, and the way that the line promised.</summary>
    private (ShotputProjectile, Vector2[]) Throw(float angle)
    {
        Assert.True(battle.UntilAim());
        var aim = battle.Player.GlobalClickHandler!;
        aim.StartAiming();
        // The aim is pulled back against the flight: for a throw at 45 degrees it gets 225.
        aim.AimingKeyBoard(angle + 180, 1);
        // Copied before the release, so that the promise can still be compared when the aiming is
        // over.
        Vector2[] line = [.. battle.Player.ExpectedPathLine!.Points];
        aim.ReleaseAiming();
        battle.Game.RunFrames(1);
        return ((ShotputProjectile)Weapon.AliveDragProjectiles[0], line);
    }
}
