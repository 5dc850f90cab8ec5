/*
 * Builds the scene tree of a stage's field and returns it with the components that others need.
 * The components are made first because they refer to each other: the spawner holds the zone and
 * the fog, and the zone holds the fog and the wall colliders. The same instances are then hung
 * into the tree, so what the zone does to a collider acts on the wall in the scene.
 */
namespace Game;

/// <summary>The field of a stage: what lies behind it, the fog with its walls, and who brings the wards there.</summary>
public sealed record Field(SceneObject Object, BackgroundScaleByScreen Background, StageZone StageZone, ScrollSpawner Spawner)
{
    /// <summary>The size of the fog. Its lower edge lies at the height 0.</summary>
    private static readonly Vector2 size = new(14, 5);

    public static Field Make(Vector2 viewCenter)
    {
        var background = new BackgroundScaleByScreen();
        var stageZone = new StageZone();
        var fog = new Fog();
        // The top wall is 16 wide, one unit beyond the fog on either side. The floor is 0.2 high
        // and shifted down by 0.1, so its upper face lies exactly at its object's height.
        var zone = new SpawnZone
        {
            spawnZone = new Sprite { TiledSize = size },
            fog = fog,
            padding = 0.6f,
            reflectiveColliders = new()
            {
                [SpawnZone.WallSide.Top] = new(new(size.X + 2, 1)),
                [SpawnZone.WallSide.Left] = new(new(1, 10.8f)),
                [SpawnZone.WallSide.Right] = new(new(1, 10.8f)),
                [SpawnZone.WallSide.Floor] = new(new(size.X, 0.2f)) { Offset = new(0, -0.1f) },
            },
            blockColliders = new()
            {
                [SpawnZone.WallSide.Left] = new(Vector2.One),
                [SpawnZone.WallSide.Right] = new(Vector2.One),
                [SpawnZone.WallSide.Top] = new(Vector2.One),
                [SpawnZone.WallSide.Floor] = new(Vector2.One),
            },
        };
        var spawner = new ScrollSpawner { spawnZone = zone, Fog = fog };
        // Only the background follows the view's centre. The spawn zone sits at 2.5, half the
        // fog's height, so that the fog reaches from 0 to 5.
        var field = new SceneObject("Field")
        {
            Components = [spawner],
            Children =
            [
                new("Background") { LocalPosition = viewCenter, Components = [new Sprite(), background] },
                new("Stage zone") { Components = [stageZone] },
                new("Spawn zone") { LocalPosition = new(0, size.Y / 2), Components = [zone.spawnZone, zone, fog] },
                new("Fog entrance") { Components = [new BoxCollider(new(size.X, 0.4f)) { IsTrigger = true }, new FogEntrance()] },
                new("Walls")
                {
                    Children =
                    [
                        .. zone.reflectiveColliders.Select(wall => wall.Key == SpawnZone.WallSide.Floor
                            ? Wall("Fog floor", Layers.ReflectiveFog, Tags.Fog, wall.Value)
                            : Wall($"{wall.Key} of the fog", Layers.ReflectiveWall, "", wall.Value)),
                        .. zone.blockColliders.Select(wall => Wall($"{wall.Key} of the view", Layers.Block, wall.Key == SpawnZone.WallSide.Floor ? Tags.Wall : "", wall.Value)),
                    ],
                },
            ],
        };
        return new(field, background, stageZone, spawner);
    }

    /// <summary>
    /// Each collider gets an object of its own, because layer and tag belong to the object and
    /// differ between the walls.
    /// </summary>
    private static SceneObject Wall(string name, int layer, string tag, BoxCollider collider) => new(name) { Layer = layer, Tag = tag, Components = [collider] };
}
