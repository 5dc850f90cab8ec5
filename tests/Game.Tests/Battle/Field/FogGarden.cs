namespace Game.Tests;

/// <summary>The field with the wards that a test writes, and a player with a tray. No turns, no enemies.</summary>
internal sealed class FogGarden : IDisposable
{
    private readonly PlayedGame game;
    private CollectTrigger hand = null!;

    public FogGarden(params DeckData[] satchel)
    {
        game = new PlayedGame(Open);
        var run = FirstRun.Begin();
        run.Satchel.Wards.Clear();
        foreach (var ward in satchel) run.Satchel.Wards.AddDeck(ward.SO, ward.UpgradeLevel);
        Player.SetWeapon(run.Run.Pupil!.WeaponSO!);
        Spawner.Setup(run.Satchel.Wards.DeckList);
    }

    public ScrollSpawner Spawner { get; private set; } = null!;
    public Player Player { get; private set; } = null!;
    public ScrollCollector Tray { get; private set; } = null!;
    public ComboSystem Combos { get; private set; } = null!;
    public List<string> Faults => game.Faults;

    /// <summary>A shot of the player inside the fog.</summary>
    public DragProjSnapshot Shot => new() { Owner = Player, WeaponData = Player.WeaponBehavior!.WeaponData, FogEntryState = eFogEntryState.Inside };

    public IEnumerable<Scroll> OnField => Spawner.SpawnedList.Select(static card => (Scroll)card.CurrentItem!);
    public IEnumerable<string> InTray => Tray.CollectedScrolls.Select(static entry => entry.scrollSO.CodeName);

    /// <summary>A ward that lies on the field.</summary>
    public Scroll this[string name] => OnField.First(ward => ward.ScrollSO.CodeName == name);

    /// <summary>A ward for the satchel that is the same at both of its levels.</summary>
    public static DeckData Ward(string name, int cooldown = 0, eObjectRarity rarity = default, int level = 0, params BaseDeckEffect[] effects)
    {
        LevelEffect both = new() { Cooldown = cooldown, Effects = effects };
        return new(new ScrollSO { ID = 10000, CodeName = name, Rarity = rarity, levelEffects = [both, both] }, level);
    }

    public void BeginTurn(bool isFirst = false) => Spawner.NewTurnStartEvent(isFirst);

    /// <summary>Touches a ward as a shot does.</summary>
    public void Touch(Scroll ward)
    {
        if (ward.collider2d!.Enabled) hand.OnHit(ward.collider2d);
    }

    /// <summary>Lets an arrow with so many bounces take a ward; tells how many it then has, and 0 when it has ended.</summary>
    public int BouncesLeftAfter(Scroll ward, int bounces)
    {
        var arrow = Scenes.Add(Shots.Arrow()).Get<DragProjectile>()!;
        arrow.Initialise(Player, 1, Player.WeaponBehavior!.WeaponData);
        arrow.MaxCollisions = bounces;
        ward.HitEvent(arrow.CloneSnapshot(), eCollectionSource.DirectProjectileHit);
        Run(0.1f);
        return arrow.Exists ? arrow.MaxCollisions : 0;
    }

    /// <summary>Sends an arrow straight through a thing on the field; true when the arrow flew on unhindered.</summary>
    public bool ShootThrough(SpawnableItem target)
    {
        var arrow = Scenes.Add(Shots.Arrow(), target.Object.Position - new Vector2(1.2f, 0)).Get<DragProjectile>()!;
        arrow.Initialise(Player, 1, Player.WeaponBehavior!.WeaponData);
        arrow.Shoot(20);
        Run(0.2f);
        var flewOn = arrow.CurrentCollisionCount == 0;
        arrow.Object.Destroy();
        return flewOn;
    }

    /// <summary>Shoots with the player's weapon, and waits until the shot is over.</summary>
    public void Shoot(float angle)
    {
        Player.WeaponBehavior!.ReleaseAiming(angle, power: 1, targetingEnemy: false);
        game.RunUntil(() => Player.IsShootingActionFinished);
    }

    public void Run(float seconds) => game.Run(seconds);

    public void Dispose() => game.Dispose();

    private void Open()
    {
        var field = Field.Make(Vector2.Zero);
        var (tray, counter) = (Game.Tray.Make(), Game.Tray.ComboCounter());
        Spawner = field.Spawner;
        Combos = new ComboSystem { comboPanel = counter };
        Player = Pupils.Make(tray, effects: null);
        Scenes.Add(new SceneObject("Camera") { Components = [new Camera()] });
        Scenes.Add(field.Object);
        Scenes.Add(new SceneObject("HUD") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera)], Children = [tray.Object, counter.Object] });
        Scenes.Add(Player.Object);
        Scenes.Add(new SceneObject("Combos") { Components = [Combos] });
        Tray = Player.ScrollCollector!;
        Combos.SetCurrentEntity(Player);
        Spawner.SetZone();

        hand = new CollectTrigger();
        Scenes.Add(new SceneObject("Hand") { Components = [hand] });
        hand.Setup(new DragProjSnapshot { Owner = Player, WeaponData = GameDataManager.instance.Catalogue.Weapons[0].WeaponData! });
    }
}
