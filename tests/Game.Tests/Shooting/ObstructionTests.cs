/*
 * Each test waits for the aim, puts one obstacle above the launch point and shoots straight up at
 * 90 degrees, so that the shot meets it on a vertical path. The waiting comes first because the
 * place is worked out from the player's launch point. Afterwards the tests look at the obstacle,
 * at the player and at the spawner's list of what is left.
 */
namespace Game.Tests;

/// <summary>What foes leave on the field, alone there with the shots of a pupil.</summary>
public sealed class ObstructionTests : IDisposable
{
    private readonly PlayedBattle battle = new(new BattleSetup { Deck = "PaperScreen", Relics = "", Enemies = "BroomImp" });

    public void Dispose() => battle.Dispose();

    /// <summary>Both hang right above the hand, so that the line comes back to them.</summary>
    [Theory]
    [InlineData("Boulder")]
    [InlineData("Eddy")]
    public void TheLineKnowsWhatThrowsShotsBackMoreThanOnce(string obstacle)
    {
        battle.UntilAim();
        var item = Put(obstacle, new(battle.Player.LaunchPoint!.Position.X + 0.02f, 2.5f));
        Assert.InRange(LineTrial.Shoot(battle, 90), 0, 0.05f);
        Assert.True(item.Exists);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The shot flies to and fro between the boulder and the lower edge of the fog.</summary>
    [Fact]
    public void ABoulderBreaksAtItsLastHit()
    {
        battle.UntilAim();
        var boulder = (RockObstruction)Put("Boulder", new(battle.Player.LaunchPoint!.Position.X, 1.5f));
        // Read before the shot, because the hits bring it down to zero.
        var hits = boulder.Hp;
        battle.Shoot(90);
        var (shot, bounces) = (battle.Player.WeaponBehavior!.AliveDragProjectiles[0], 0);
        // Keeps the collision count of the moment at which the boulder dissolves, whatever the
        // shot strikes later.
        boulder.OnDissolved += () => bounces = shot.CurrentCollisionCount;
        battle.Game.RunUntil(() => battle.Player.IsShootingActionFinished);
        // Between two hits on the boulder lies one bounce off the fog, and none follows the last
        // hit: 3 hits would make 3 + 2 = 5 collisions.
        Assert.Equal((0, 2 * hits - 1), (boulder.Hp, bounces));
        Assert.Empty(battle.Battle.ScrollSpawner.spawnedEnemyObs);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void WhoBurstsASorryHeartIsPoisoned()
    {
        battle.UntilAim();
        var heart = Put("SorryHeart", new(battle.Player.LaunchPoint!.Position.X, 1.5f));
        battle.Shoot(90);
        battle.Game.RunUntil(() => battle.Player.IsShootingActionFinished);
        Assert.Equal(((ObstructionSO)heart.DeckData.SO).Strength, battle.Player.StatusMgr.GetDebuffValue(eDebuffType.Poison));
        Assert.Empty(battle.Battle.ScrollSpawner.spawnedEnemyObs);
        Assert.Empty(battle.Faults);
    }

    /// <summary>
    /// Goes through the field's own spawner, so that the obstacle is in its list. Single throws
    /// unless exactly one entry has this code name.
    /// </summary>
    private SpawnableItem Put(string obstacle, Vector2 place)
    {
        var field = battle.Battle.ScrollSpawner;
        var item = field.Spawn(new(new(GameDataManager.instance.Catalogue.FieldItems.Single(entry => entry.CodeName == obstacle), 0)))!;
        item.SetInitPosition(place);
        battle.Game.RunFrames(2);
        return item;
    }
}
