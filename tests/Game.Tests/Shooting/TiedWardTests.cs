/*
 * Checks what shots do at wards that LineObstruction.Grow has tied in pairs. The first test
 * compares whole flights with their lines; the others put a shot or a flask right beside a ward
 * and look at what is collected and whether the shot goes on. No state is shared: each test builds
 * a battle whose deck gives the wards, ties them once the player can aim, and ends by asking for
 * faults.
 */
namespace Game.Tests;

/// <summary>The line is the flight, also where a shot meets tied wards at their corners, and comes back to them and to their partners.</summary>
public sealed class TiedWardTests
{
    [Theory]
    [InlineData("Wren")]
    [InlineData("Flint")]
    [InlineData("Clover")]
    [InlineData("Pebble")]
    public void AShotBouncesOffTiedWardsAsItsLineHasShown(string pupil)
    {
        using var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, Deck = "PaperScreen*9", Relics = "", Enemies = "JarImp" }, seed: 14);
        for (var shot = 0; shot < 12 && battle.AtAim().UntilAim(); shot++)
        {
            // Filled up before each shot, so that neither side falls during the twelve.
            foreach (var fighter in (Entity[])[battle.Player, battle.Enemies[0]]) fighter.SetStat(new SaveStats(100_000, 100_000));
            Scroll[] wards = [.. battle.Battle.ScrollSpawner.WardsOnField];
            // Ties neighbours two by two: of five wards, 0 with 1 and 2 with 3, while the last
            // stays free.
            for (var i = 1; i < wards.Length; i += 2) LineObstruction.Grow(wards[i - 1], wards[i]);
            battle.Game.Run(0.5f);
            // Takes the wards in turn: with five of them, shot 7 goes to ward 2.
            var ward = wards[shot % wards.Length];
            // Half the size is a corner in the ward's own space, and ToWorld takes its turn and
            // place into account. At a corner the smallest difference decides which side is hit,
            // so line and flight part most easily here.
            var corner = ward.Object.ToWorld(((BoxCollider)ward.collider2d!).Size / 2);
            Assert.InRange(LineTrial.Shoot(battle, Angle.Of(corner - battle.Player.LaunchPoint!.Position)), 0, 0.05f);
            battle.Game.RunFrames(1);
        }
        Assert.Empty(battle.Faults);
    }

    /// <summary>These take a bounce from the shot that takes them, and so end it while it ends.</summary>
    [Fact]
    public void WhatAShotHasBrushedComesAlongAtItsEnd()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "LeadKnot*2", Relics = "", Enemies = "JarImp" }).AtAim();
        Scroll[] wards = [.. battle.Battle.ScrollSpawner.WardsOnField];
        LineObstruction.Grow(wards[0], wards[1]);
        // A point 0.1 outside the side of the ward, so that the arrow brushes it without starting
        // inside.
        var beside = new Vector2(((BoxCollider)wards[0].collider2d!).Size.X / 2 + 0.1f, 0);
        var arrow = Scenes.Add(Shots.Arrow(), wards[0].Object.ToWorld(beside), wards[0].Object.Rotation + 90).Get<DragProjectile>()!;
        arrow.Initialise(battle.Player, 1, battle.Player.WeaponBehavior!.WeaponData);
        arrow.MaxCollisions = 1;
        arrow.Shoot(1);
        battle.Game.Run(0.1f);
        // Brushing alone does not collect the ward; that waits for the end of the shot, which the
        // test brings about itself in the next step.
        Assert.False(wards[0].IsCollected);
        arrow.OnShouldDestroy();
        // Only the ward that was brushed comes along, not the partner it is tied to.
        Assert.Equal((true, false), (wards[0].IsCollected, wards[1].IsCollected));
        battle.Game.RunFrames(1);
        Assert.False(arrow.Exists);
        Assert.Empty(battle.Faults);
    }

    /// <summary>What it has brushed gives an arrow another bounce, and does not keep the ball from falling.</summary>
    [Theory]
    [InlineData("Wren", "SpringCoil*2")]
    [InlineData("Pebble", "LeadKnot*2")]
    public void AShotGoesOnAfterItsLastWall(string pupil, string deck)
    {
        using var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, Deck = deck, Relics = "", Enemies = "JarImp" }).AtAim();
        Scroll[] wards = [.. battle.Battle.ScrollSpawner.WardsOnField];
        wards[0].SetTransform(new(0, 2.5f), rotation: 0, scale: 1);
        wards[1].SetTransform(new(-5, 2.5f), rotation: 0, scale: 1);
        LineObstruction.Grow(wards[0], wards[1]);
        battle.Shoot(90);
        var shot = battle.Player.WeaponBehavior!.AliveDragProjectiles[0];
        // Moves the shot, which flies straight up, to a place one unit below the ward and 0.1
        // beside it. It has skipped the way into the fog, so its state has to be set by hand.
        shot.Object.Position = new(((BoxCollider)wards[0].collider2d!).Size.X / 2 + 0.1f, 1.5f);
        shot.SetProjectileInsideFog();
        // With a limit of one, the next wall would be the last.
        shot.MaxCollisions = 1;
        Assert.True(battle.Game.RunUntil(() => wards[0].IsCollected, limit: 1));
        // The shot has used its one collision and is still there, so taking the ward did not end
        // it.
        Assert.Equal((true, 1), (shot.Exists, shot.CurrentCollisionCount));
        Assert.Empty(battle.Faults);
    }

    /// <summary>It is on no line.</summary>
    [Fact]
    public void WhatSpillsFromAFlaskFliesThroughTiedWards()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "PaperScreen*2", Relics = "", Enemies = "JarImp" }).AtAim();
        Scroll[] wards = [.. battle.Battle.ScrollSpawner.WardsOnField];
        LineObstruction.Grow(wards[0], wards[1]);
        battle.Game.Run(0.5f);
        var shot = new DragProjSnapshot { Owner = battle.Player, WeaponData = battle.Player.WeaponBehavior!.WeaponData, FogEntryState = eFogEntryState.Inside };
        List<SceneObject> drops = [];
        // Bursts one unit to the left of the ward, so the drop that flies right has to cross it.
        // The callback gathers the drops, as they are not among the projectiles of the weapon.
        Flasks.Burst(ePotionType.Cross).Explode(shot, wards[0].Object.Position - Vector2.UnitX, 0, drops.Add);
        battle.Game.Run(0.2f);
        Assert.True(wards[0].IsCollected);
        // Being to the right of the ward shows that the drop went through; after a bounce it would
        // be on the left.
        Assert.InRange(drops[0].Position.X, wards[0].Object.Position.X + 0.3f, 7);
        Assert.Empty(battle.Faults);
    }
}
