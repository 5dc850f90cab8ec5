namespace Playtest;

/// <summary>
/// The player's first turn in a battle with a bare field, against three enemies that intend nothing. Any ward can be used as if the shot
/// had just taken it, and the trial tells what came of it.
/// </summary>
public sealed class WardTrial : IDisposable
{
    private readonly PlayedBattle battle;
    private readonly CollectTrigger hand = new();

    public WardTrial(BaseRelicEffect relic)
        : this(new BattleSetup { Arrange = game => game.Satchel.Add(new RelicSO { ID = 29999, CodeName = "HonestScale", Effect = relic }) }) { }

    public WardTrial(int seed = 1, string relics = "") : this(new BattleSetup { Relics = relics }, seed) { }

    private WardTrial(BattleSetup setup, int seed = 1)
    {
        battle = new PlayedBattle(setup with { Deck = "", Relics = setup.Relics ?? "", Enemies = "BroomImp*3", Hp = 50 }, seed);
        Expect(Game.RunUntil(() => Battle.TurnState == eTurnState.PlayerTurn), "The player's turn does not begin.");
        Start = WhatChanges(UntilAim);
        foreach (var (enemy, hp) in Enemies.Zip([1000, 600, 800])) enemy.SetStat(new SaveStats(hp, hp));
        Player.SetStat(new SaveStats(50, 50));
        RestEnemies();
        Player.Object.Add(new SceneObject("Hand")).Add(hand);
        TouchAfter(bounces: 0);
    }

    private (string What, int Count)[] OnStage =>
    [
        ("wards", Battle.ScrollSpawner.SpawnedList.Count),
        ("ghosts", Battle.ScrollSpawner.spawnedGhosts.Count),
        ("mats", Player.DeckEffectManager!.ActiveReflectMatCount),
        ("lanterns", Player.DeckEffectManager.ActiveSummons.Count),
        ("upgrades", Battle.ScrollSpawner.SpawnedList.Sum(static card => card.TemporaryUpgradeLevel)),
        ("turns to wait", Battle.ScrollSpawner.WaitingSpawnList.Sum(static card => card.CurrentCooldown) - Battle.ScrollSpawner.SpawnedList.Sum(static card => card.BattleCooldownReduction)),
    ];

    public BattleSystem Battle => battle.Battle;
    public Player Player => battle.Player;
    public List<Enemy> Enemies => battle.Enemies;
    public PlayedGame Game => battle.Game;

    /// <summary>What the beginning of the first turn has changed.</summary>
    public string Start { get; }

    /// <summary>What the player bears: <c>"Counter 3"</c>.</summary>
    public string Statuses => string.Join(", ", Condition.StatusesOf(Player));

    /// <summary>The shot has bounced so often before it comes to the next ward.</summary>
    public void TouchAfter(int bounces)
    {
        hand.Setup(new DragProjSnapshot { Owner = Player, WeaponData = Player.WeaponBehavior!.WeaponData, FogEntryState = eFogEntryState.Inside, CurrentCollisionCount = bounces });
        Player.AddTotalBounceCount(bounces);
    }

    /// <summary>Takes wards that do nothing, and make no row.</summary>
    public void Fill(int wards)
    {
        for (var i = 0; i < wards; i++) Take(Blank(i % 2 == 0 ? eObjectRarity.Curses : eObjectRarity.Event));
    }

    public static DeckData Blank(eObjectRarity rarity) => Card(rarity, new ApplyFirstEffect());

    /// <summary>A ward that does only this.</summary>
    public static DeckData Card(params BaseDeckEffect[] effects) => Card(eObjectRarity.Basic, effects);

    public static DeckData Card(eDeckType type, params BaseDeckEffect[] effects) =>
        new(new ScrollSO { ID = 10000, CodeName = "Trial", DeckType = type, levelEffects = [new() { Effects = effects }] }, 0);

    /// <summary>A basic attack for 6.</summary>
    public static DeckData Strike() => Card(new BasicAttackEffect { value = 6 });

    /// <summary>Basic attacks for 6 that are ready to come onto the field.</summary>
    public void LetWait(int wards)
    {
        for (; wards > 0; wards--) Battle.ScrollSpawner.WaitingSpawnList.Add(new(new(new ScrollSO { ID = 10000, Pool = ScrollPool.Basic, levelEffects = [new() { Effects = [new AttackEffect { value = 6 }] }] }, 0)));
    }

    /// <summary>A ward that was used before, and has some turns to wait.</summary>
    public void LetWaitAgain(string ward)
    {
        SpawnObjectInfo card = new(new(WardNamed(ward), 0));
        card.ResetCoolDown();
        Battle.ScrollSpawner.WaitingSpawnList.Add(card);
    }

    /// <summary>Puts wards on the field.</summary>
    public void Lay(string ward, int count) => Battle.ScrollSpawner.SpawnSpecificScroll(WardNamed(ward), count);

    /// <summary>Only the first enemy is left.</summary>
    public void LeaveOne()
    {
        foreach (var enemy in Enemies.Skip(1)) enemy.Run();
    }

    /// <summary>Puts a ward on the field, where it may gain damage and shield, or lose some.</summary>
    public Scroll Lay(DeckData card, int damage = 0, int shield = 0)
    {
        var ward = (Scroll)Battle.ScrollSpawner.Spawn(new SpawnObjectInfo(card))!;
        ward.AddAmplifyDamage(damage);
        ward.ForceAddAmplifyShield(shield);
        return ward;
    }

    /// <summary>Lays a ward down and takes it at once.</summary>
    public Scroll Take(DeckData card, int damage = 0, int shield = 0)
    {
        var ward = Lay(card, damage, shield);
        Touch(ward);
        return ward;
    }

    public void Touch(Scroll ward) => Expect(hand.OnHit(ward.collider2d!), $"Nobody can take {ward.ScrollSO}.");

    /// <summary>Shoots for real, and takes a ward while the arrow flies: the turn goes its way.</summary>
    public void ShootAndTake(DeckData card)
    {
        battle.Shoot(60);
        Take(card);
    }

    /// <summary>Shoots into the empty field, and rests until the next turn.</summary>
    public void Shoot(int times = 1)
    {
        for (; times > 0; times--)
        {
            battle.Shoot(60);
            Expect(battle.UntilNext(), "The shot decides the battle.");
            RestEnemies();
        }
    }

    /// <summary>Uses a ward with all that was taken before, and tells what has changed: <c>"foes 0 -7 0, shield 5, Counter 4"</c>.</summary>
    public string Use(string ward, int level = 0) => Use(new DeckData(WardNamed(ward), level));

    public string Use(DeckData card)
    {
        Take(card);
        return UseTray();
    }

    public string UseTray() => WhatChanges(() =>
    {
        Player.UseDeck();
        Expect(Game.RunUntil(() => !Player.ScrollCollector!.HasUsableScrolls, 20), "The use of the wards does not end.");
        Game.Run(1);
        Player.ScrollCollector!.Clear();
    });

    /// <summary>Lets the first enemy use a ward of the player, and tells what has changed.</summary>
    public string Copy(ScrollSO ward, float share = 1) => WhatChanges(() =>
    {
        var use = Enemies[0].Start(Enemies[0].UseWard(ward, 0, new DeckData(ward, 0), share));
        Expect(Game.RunUntil(() => !use.IsRunning, 120), $"The copy of {ward} does not end.");
    });

    public string WhatChanges(Action action)
    {
        var (stage, player, enemies) = (OnStage, new Condition(Player), Enemies.ConvertAll(static enemy => new Condition(enemy)));
        action();
        List<string> changes = [];
        var hits = enemies.ConvertAll(static enemy => enemy.Bearer.CurrentHp - enemy.Hp);
        if (hits.Exists(static hit => hit != 0)) changes.Add("foes " + string.Join(' ', hits));
        if (Player.CurrentHp != player.Hp) changes.Add($"hp {Player.CurrentHp - player.Hp}");
        changes.AddRange(player.Changes);
        for (var i = 0; i < enemies.Count; i++) changes.AddRange(enemies[i].Changes.Select(change => $"foe {i + 1} {change}"));
        changes.AddRange(OnStage.Zip(stage, static (now, before) => (now.What, More: now.Count - before.Count)).Where(static thing => thing.More != 0).Select(static thing => $"{thing.What} {thing.More}"));
        return string.Join(", ", changes);
    }

    /// <summary>Shoots into the empty field, and answers what flies there.</summary>
    public DragProjectile Launch(float angle = 60)
    {
        battle.Shoot(angle);
        Game.RunFrames(2);
        return Player.WeaponBehavior!.AliveDragProjectiles[0];
    }

    /// <summary>Lets a turn cycle pass in which nobody does anything.</summary>
    public void PassTurn()
    {
        battle.EndTurn();
        Expect(Game.RunUntil(() => Battle.TurnState == eTurnState.EnemyTurn), "The player's turn does not end.");
        RestEnemies();
        UntilAim();
        RestEnemies();
    }

    public ScrollSO WardNamed(string name) => GameDataManager.instance.Catalogue.Wards.Single(ward => ward.CodeName == name);

    public void Dispose()
    {
        string[] faults = [.. battle.Faults];
        battle.Dispose();
        Expect(faults is [], string.Join('\n', faults));
    }

    private static DeckData Card(eObjectRarity rarity, params BaseDeckEffect[] effects) =>
        new(new ScrollSO { ID = 10000, CodeName = "Trial", Rarity = rarity, levelEffects = [new() { Effects = effects }] }, 0);

    private void UntilAim() => Expect(battle.UntilAim(), "The player may not aim.");

    private static void Expect(bool isWell, string complaint)
    {
        if (!isWell) throw new InvalidOperationException(complaint);
    }

    private void RestEnemies()
    {
        foreach (var enemy in Enemies) battle.Plan(enemy);
    }

    /// <summary>A combatant as it was.</summary>
    private sealed class Condition(Entity bearer)
    {
        public readonly Entity Bearer = bearer;
        public readonly int Hp = bearer.CurrentHp;
        private readonly int shield = bearer.ShieldPoint, power = bearer.PowerPoint;
        private readonly List<string> statuses = StatusesOf(bearer);

        public IEnumerable<string> Changes
        {
            get
            {
                if (Bearer.ShieldPoint != shield) yield return $"shield {Bearer.ShieldPoint - shield}";
                if (Bearer.PowerPoint != power) yield return $"power {Bearer.PowerPoint - power}";
                var now = StatusesOf(Bearer);
                var given = now.ToList();
                foreach (var status in statuses) given.Remove(status);
                foreach (var status in given) yield return status;
                foreach (var gone in statuses.Select(NameOf).Except(now.Select(NameOf))) yield return $"no {gone}";
            }
        }

        public static List<string> StatusesOf(Entity bearer) => [.. bearer.StatusMgr.ActiveStatus.Where(static status => status is not BuffStrength).Select(Describe)];

        private static string NameOf(string status) => status.Split(' ')[0];

        private static string Describe(StatusBase status)
        {
            Enum type = status.StatusType == eStatusType.Buff ? status.BuffType : status.DebuffType;
            return status is IAmplifyBuff amplifier ? $"{type} {status.BaseValue} x{amplifier.MultiplierValue}" : $"{type} {status.BaseValue}";
        }
    }
}
