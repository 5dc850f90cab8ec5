namespace Game.Tests;

/// <summary>The field with its walls and its fog, and a player who can shoot into it. Nothing else of a battle.</summary>
internal sealed class ShootingRange : IDisposable
{
    private static readonly Vector2 press = new(5, -3);

    private readonly PlayedGame game;
    private readonly Stage stage = new();
    private AimingTools tools = null!;

    public ShootingRange(WeaponSO weapon)
    {
        game = new PlayedGame(Open);
        Player.SetStageManager(stage);
        Player.SetStat(new SaveStats(50, 50));
        Player.SetWeapon(weapon);
        game.RunFrames(1);
    }

    public Player Player { get; private set; } = null!;
    public IReadOnlyList<Vector2> Line => tools.Line.Points;
    public Vector2 Hand => tools.Object.Position;
    public DragProjectile? Shot => Player.WeaponBehavior!.AliveDragProjectiles.FirstOrDefault();
    public List<string> Faults => game.Faults;

    /// <summary>Presses anywhere, pulls by this much, and waits until the reticle has come to rest.</summary>
    public void Aim(Vector2 pull)
    {
        game.Input.MovePointer(game.Session.Screen.ToPixels(press));
        game.RunFrames(1);
        game.Input.Press();
        game.RunFrames(1);
        Pull(pull, 2);
    }

    /// <summary>Goes on from the press to another pull.</summary>
    public void Pull(Vector2 pull, float seconds)
    {
        game.Input.MovePointer(game.Session.Screen.ToPixels(press + pull));
        game.Run(seconds);
    }

    public void Release()
    {
        game.Input.Release();
        game.RunFrames(1);
    }

    /// <summary>Puts something of a ward's size on the field.</summary>
    public PaperDummy Place(Vector2 place, float rotation)
    {
        var dummy = new PaperDummy();
        Scenes.Add(new SceneObject("Ward")
        {
            Layer = Layers.Spawnable,
            Components = [dummy, new BoxCollider(new(0.7f, 1.1f)) { IsTrigger = true }],
        }, place, rotation);
        return dummy;
    }

    /// <summary>Puts an obstacle on the field, as the field itself does.</summary>
    public SpawnableItem PlaceObstacle(SpawnableSO obstacle, Vector2 place)
    {
        var item = Scenes.Add(obstacle.spawnableObject!()).Get<SpawnableItem>()!;
        item.Setup(new DeckData(obstacle, 0));
        item.SetTransform(place, 0, 1);
        return item;
    }

    /// <summary>Hangs a mat on the upper wall.</summary>
    public ReflectMat PlaceMat(Vector2 place)
    {
        var (col, picture) = (new BoxCollider(Vector2.One) { IsTrigger = true }, new Sprite("fx-circle"));
        var mat = new ReflectMat { col = col, spriteRenderer = picture, longSprite = picture.Picture!, shortSprite = picture.Picture!, MatSide = ReflectMat.eMatSide.Top };
        Scenes.Add(new SceneObject("Mat") { Components = [col, picture, mat] }, place);
        mat.SetDesign(ReflectMat.eMatType.Long);
        return mat;
    }

    /// <summary>Puts an enemy before the player; the first is the nearest.</summary>
    public Enemy PlaceEnemy(int hp)
    {
        var enemy = new Enemy();
        Scenes.Add(new SceneObject("Enemy")
        {
            Tag = Tags.Enemy,
            Components = [new EntityStatusManager(), enemy, new BoxCollider(new(1, 2)) { IsTrigger = true, Offset = new(0, 1) }],
        }, new(0.6f + 1.7f * stage.Enemies.Count, -2.84f));
        enemy.SetStageManager(stage);
        enemy.SetStat(new SaveStats(hp, hp));
        stage.Enemies.Add(enemy);
        return enemy;
    }

    /// <summary>Lets the player use an effect; true when the use comes to an end.</summary>
    public bool Use(BaseDeckEffect effect, float limit = 10)
    {
        var use = Player.Start(effect.Execute(new(Player)));
        return game.RunUntil(() => !use.IsRunning, limit);
    }

    public void Run(float seconds) => game.Run(seconds);
    public bool RunUntil(Func<bool> condition, float limit) => game.RunUntil(condition, limit);

    public void Dispose() => game.Dispose();

    private void Open()
    {
        tools = AimingTools.Make();
        tools.Object.LocalPosition = new(0.6f, 1.1f);
        Player = new Player
        {
            reticle = tools.Reticle,
            GlobalClickHandler = tools.ClickHandler,
            ExpectedPathLine = tools.Line,
            LaunchPoint = tools.LaunchPoint,
        };
        Scenes.Add(new SceneObject("Stage") { Components = [stage] });
        Scenes.Add(new SceneObject("Camera") { LocalPosition = new(0, 0.4f), Components = [new Camera()] });
        Wall(Layers.ReflectiveWall, new(0, 5.5f), new(16, 1));
        Wall(Layers.ReflectiveWall, new(-7.5f, 0), new(1, 10.8f));
        Wall(Layers.ReflectiveWall, new(7.5f, 0), new(1, 10.8f));
        Wall(Layers.ReflectiveFog, new(0, -0.1f), new(14, 0.2f)).Tag = Tags.Fog;
        Wall(Layers.Block, new(0, -3.34f), new(50, 1)).Tag = Tags.Wall;
        Scenes.Add(new SceneObject("Entrance") { Components = [new BoxCollider(new(14, 0.4f)) { IsTrigger = true }, new FogEntrance()] });
        Scenes.Add(new SceneObject("Player")
        {
            LocalPosition = new(-3.7f, -2.84f),
            Components = [new EntityStatusManager(), new RelicManager(), new PlayerStateManager(), Player],
            Children = [tools.Object],
        });
    }

    private static SceneObject Wall(int layer, Vector2 place, Vector2 size) =>
        Scenes.Add(new SceneObject("Wall") { Layer = layer, Components = [new BoxCollider(size)] }, place);

    /// <summary>Knows who is there, and leaves the rest to the test.</summary>
    private sealed class Stage : BaseStageManager
    {
        protected override void OnStart() { }
        protected override Steps EndSceneFlow() => Enumerable.Empty<Wait>().GetEnumerator();
    }
}

/// <summary>Notes whether a shot reached out for it.</summary>
internal sealed class PaperDummy : Component
{
    public bool IsTaken { get; private set; }

    protected override void OnTriggerEnter(Collider other) => IsTaken |= other.Object.Tag == Tags.CollectTrigger;
}
