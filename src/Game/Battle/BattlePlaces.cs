/*
 * Makes marker objects in four groups and hands the same objects to a DeckEffectManager as spawn
 * points and to a parent as children. Moving a marker therefore moves the spawn point. Make
 * returns the manager, through which its parent object is reached, and adds nothing to a scene
 * itself.
 */
namespace Game;

/// <summary>The places beside the combatants where lanterns hang, and those on the walls of the field where mats lie.</summary>
public static class BattlePlaces
{
    public static DeckEffectManager Make()
    {
        // Both lantern rows run from the outer edge inward, with the middle place a little higher.
        SceneObject[] playerSide = Row("Lantern", [new(-6.35f, -0.9f), new(-5.65f, -0.4f), new(-4.95f, -0.9f)]);
        SceneObject[] enemySide = Row("Enemy lantern", [new(6.5f, -0.9f), new(5.9f, -0.5f), new(5.3f, -0.9f)]);
        SceneObject[] topBottom = [.. Row("Top", Along(4.7f)), .. Row("Bottom", Along(0.3f))];
        // Turned by 90 degrees to stand upright at x -7 and 7, which is where four mats with
        // centres 3.5 apart end.
        SceneObject[] leftRight = [.. Row("Left", [new(-7, 1.25f), new(-7, 3.75f)], angle: 90), .. Row("Right", [new(7, 1.25f), new(7, 3.75f)], angle: 90)];
        var effects = new DeckEffectManager
        {
            wisp = Lanterns.Lantern,
            wispSpawnEffect = Flares.Launch,
            wispSpawnSnd = new("lanternIn"),
            wispDestroyEffect = Flares.Launch,
            wispDestroySnd = new("lanternOut"),
            splitProjectile = Shots.Splinter,
            reflectMat = Mats.Mat,
            matSpawnSnd = new("matIn"),
            spawnPoints = playerSide,
            spawnEnemyPoints = enemySide,
            topBottomSpawnPoints = topBottom,
            leftRightSpawnPoints = leftRight,
        };
        _ = new SceneObject("Places") { Components = [effects], Children = [.. playerSide, .. enemySide, .. topBottom, .. leftRight] };
        return effects;
    }

    /// <summary>Four long mats fill the width of the field.</summary>
    private static Vector2[] Along(float y) => [new(-5.25f, y), new(-1.75f, y), new(1.75f, y), new(5.25f, y)];

    /// <summary>
    /// Names count from 1, so index 0 of Row("Top", ...) is "Top 1". Positions are relative to the
    /// parent.
    /// </summary>
    private static SceneObject[] Row(string name, Vector2[] places, float angle = 0) =>
        [.. places.Select((place, i) => new SceneObject($"{name} {i + 1}") { LocalPosition = place, LocalRotation = angle })];
}
