/*
 * Builds the scene tree of a battle field and hands back the parts its caller goes on using. Make
 * creates the spawn zone first, because its size sets the water, the eaves, the entrance and the
 * gate posts. The fog, the zone and the colliders are single instances shared between the
 * components that refer to them and the scene objects that carry them. The gate posts come last,
 * since they are hung on walls that exist only once the tree is built.
 */
namespace Game;

/// <summary>The field of a stage: what lies behind it, the fog with its walls, and who brings the wards there.</summary>
/// <param name="Gate">The fog, the gate around it and its walls. Without them there is only the yard.</param>
public sealed record Field(SceneObject Object, BackgroundScaleByScreen Background, StageZone StageZone, ScrollSpawner Spawner, IReadOnlyList<SceneObject> Gate)
{
    public static Field Make(Vector2 viewCenter)
    {
        // The background object sits at the view centre, so its feet are given relative to that:
        // with ground at -3 and a centre at 2, Feet is -5.
        var background = new BackgroundScaleByScreen { Feet = Stage.Ground - viewCenter.Y };
        var stageZone = new StageZone { Middle = viewCenter };
        var clouds = new FigureSprite("bg-fog") { Order = -50 };
        var fog = new Fog { fog = clouds };
        var zone = new SpawnZone
        {
            reflectiveColliders = new()
            {
                [SpawnZone.WallSide.Top] = new(Vector2.One),
                [SpawnZone.WallSide.Left] = new(Vector2.One),
                [SpawnZone.WallSide.Right] = new(Vector2.One),
                [SpawnZone.WallSide.Floor] = new(new(14, 0.2f)) { Offset = new(0, -0.1f) },
            },
            blockColliders = new()
            {
                [SpawnZone.WallSide.Left] = new(Vector2.One),
                [SpawnZone.WallSide.Right] = new(Vector2.One),
                [SpawnZone.WallSide.Top] = new(Vector2.One),
                [SpawnZone.WallSide.Floor] = new(Vector2.One),
            },
        };
        var (water, crests) = WaterZone.Make(zone.Size);
        var cover = new SceneObject("Clouds") { Components = [clouds, new Animator()] };
        // The zone is centred at half its height, so its lower edge lies at 0 and its full height
        // is the upper edge, where the eaves begin.
        var eaves = Eaves(zone.Size.Y);
        // Centred on the lower edge of the fog, the trigger reaches Depth (0.2) below and above
        // it. A shot that leaves it above the middle is therefore already 0.2 inside.
        var entrance = new SceneObject("Fog entrance")
        {
            Components = [new BoxCollider(new(zone.Size.X, 2 * FogEntrance.Depth)) { IsTrigger = true }, new FogEntrance { Fog = fog, hitFX = Flares.Parting }],
        };
        var spawner = new ScrollSpawner { spawnZone = zone, Fog = fog, waterZone = water, waterSnd = new("water"), waterSparkleSnd = new("drops") };
        var field = new SceneObject("Field")
        {
            Components = [spawner],
            Children =
            [
                new("Background") { LocalPosition = viewCenter, Components = [background] },
                new("Stage zone") { Components = [stageZone] },
                new("Spawn zone") { LocalPosition = new(0, zone.Size.Y / 2), Components = [zone, fog], Children = [cover] },
                eaves,
                water,
                crests,
                entrance,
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
        // A collider leads to its wall object only after the tree above has attached it. The walls
        // have no offset of their own, so these places are in field coordinates.
        foreach (var (side, x) in new[] { (SpawnZone.WallSide.Left, -zone.Size.X / 2), (SpawnZone.WallSide.Right, zone.Size.X / 2) })
            GatePost.Add(zone.reflectiveColliders[side].Object, new(x, zone.Size.Y / 2));
        // The gate takes in the reflective walls but not the blocking ones, nor the water.
        return new(field, background, stageZone, spawner, [cover, eaves, entrance, .. zone.reflectiveColliders.Values.Select(static wall => wall.Object)]);
    }

    /// <summary>
    /// The beam on the gate posts that throws shots back, and the roof on it. The strip of the HUD lies before them, but for high windows and aims:
    /// then only the HP stay, and the beam is high enough to carry them.
    /// </summary>
    private static SceneObject Eaves(float bottom)
    {
        const float rise = 0.3f;
        Vector2 strip = new(40, 0.8f), roof = new(40, 1.3f);
        // The strip's lower edge rests on bottom. The upper beam ends 0.3 + 0.4 = 0.7 above the
        // strip's middle, and the roof, centred at 0.3 + 1.05 = 1.35 and 1.3 high, starts exactly
        // there.
        return new("Eaves")
        {
            LocalPosition = new(0, bottom + strip.Y / 2),
            Components = [new Sprite("hud-strip") { TiledSize = strip, Order = -39 }],
            Children =
            [
                new("Upper beam") { LocalPosition = new(0, rise), Components = [new Sprite("hud-strip") { TiledSize = strip, Order = -40 }] },
                new("Roof") { LocalPosition = new(0, rise + (strip.Y + roof.Y) / 2), Components = [new Sprite("bg-roof") { TiledSize = roof, Order = -40 }] },
            ],
        };
    }

    /// <summary>
    /// Attaches the very collider that the zone keeps in its dictionary, so the zone and the wall
    /// object speak of the same shape.
    /// </summary>
    private static SceneObject Wall(string name, int layer, string tag, BoxCollider collider) => new(name) { Layer = layer, Tag = tag, Components = [collider] };
}
