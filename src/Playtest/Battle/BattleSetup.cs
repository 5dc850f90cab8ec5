namespace Playtest;

/// <summary>
/// How a battle begins, or a room; what is left out is as in the first battle of a run. Lists name their entries by code name, with a number of copies
/// where there are several: <c>"InkDart*6 PaperScreen"</c>.
/// </summary>
public sealed record BattleSetup
{
    public string Scene { get; init; } = BattleScene.Name;
    public string Pupil { get; init; } = "Wren";

    /// <summary>From 0.</summary>
    public int Act { get; init; }

    /// <summary>A plus makes it an upgraded ward: <c>"InkDart+"</c>.</summary>
    public string? Deck { get; init; }

    /// <summary>Front to back.</summary>
    public string? Enemies { get; init; }
    public string? Relics { get; init; }
    public int? Hp { get; init; }
    public NodeType Node { get; init; } = NodeType.Enemy;
    public int Watch { get; init; }

    /// <summary>It is the pupil's first battle, and begins with what the weapon can do.</summary>
    public bool HasGuide { get; init; }

    /// <summary>Statuses with their values: <c>"Pierce*5 Vulnerable*2"</c>.</summary>
    public string Statuses { get; init; } = "";
    public string EnemyStatuses { get; init; } = "";

    /// <summary>Whatever else shall be different about the run, right before its battle or room.</summary>
    public Action<GameDataManager>? Arrange { get; init; }

    /// <summary>Begins a run in the first slot, in the place of one that is there, and enters the scene.</summary>
    public void Open()
    {
        var game = GameDataManager.instance;
        game.Saves.Select(0);
        game.Run.Restart(Names.Find(Pupil, game.Catalogue.Characters).ID, Watch);
        for (var act = 0; act < Act; act++) game.Run.EndAct();
        var run = game.Saves.Run;
        run.currentNodeIndex = 1;
        Equip(game, Deck, Relics, Hp);
        if (!HasGuide) game.Saves.Slot.SetCharacterTutorialCompleted();
        game.Run.Node = Node;
        game.Saves.Map = new Map { nodes = [new() { nodeType = NodeType.Boss }] };
        if (Enemies is not null) Meet(game, isAttackLimit: false, [.. Read(Enemies, game.Catalogue.Enemies).Select(static e => e.Entry)]);
        Arrange?.Invoke(game);
        GiveStatuses(ReadStatuses(Statuses), ReadStatuses(EnemyStatuses));
        Scenes.Load(Scene);
    }

    /// <summary>Gives the run other wards, relics and HP than it has; what is null stays.</summary>
    public static void Equip(GameDataManager game, string? deck, string? relics, int? hp)
    {
        if (hp is { } left) game.Saves.Run.saveStats!.SetCurrentHp(left);
        if (relics is not null)
        {
            foreach (var relic in game.Satchel.Relics.ToArray()) game.Satchel.Remove(relic);
            foreach (var (relic, _) in Read(relics, game.Catalogue.Relics)) game.Satchel.Add(relic);
        }
        if (deck is not null)
        {
            game.Satchel.Wards.Clear();
            foreach (var (ward, isUpgraded) in Read(deck, game.Catalogue.Wards)) game.Satchel.Wards.AddDeck(ward, isUpgraded ? 1 : 0);
            game.Satchel.Note();
        }
    }

    /// <summary>Puts one encounter into the place of all others.</summary>
    /// <param name="isAttackLimit">No more than two shall attack in one turn.</param>
    public static void Meet(GameDataManager game, bool isAttackLimit, params IReadOnlyList<EnemySO> enemies)
    {
        var stage = game.Run.Stage!;
        StageEnemySO[] encounters = [new() { CodeName = "Arranged", EnemyList = enemies, IsAttackLimit = isAttackLimit, RewardMinGold = 10, RewardMaxGold = 14 }];
        game.Run.Stage = new StageSO
        {
            CodeName = stage.CodeName,
            FloorName = stage.FloorName,
            BackgroundSpriteList = stage.BackgroundSpriteList,
            FogColor = stage.FogColor,
            WeaklyEnemyDataList = encounters,
            NormalEnemyDataList = encounters,
            HardEnemyDataList = encounters,
            EliteEnemyDataList = encounters,
            BossEnemyDataList = encounters,
        };
    }

    /// <summary>The combatants can bear them once the stage has put them together.</summary>
    private static void GiveStatuses(List<(Enum Type, int Value)> pupil, List<(Enum Type, int Value)> enemies)
    {
        Scenes.Loaded += Prepare;

        void Prepare(Scene scene)
        {
            Scenes.Loaded -= Prepare;
            if (Scenes.FindFirst<BaseStageManager>() is not { } stage) return; // nobody shoots here
            scene.Add(new SceneObject("Statuses") { Components = [new Beginning(() =>
            {
                Give(stage.Player, pupil);
                foreach (var enemy in stage.Enemies) Give(enemy, enemies);
            })] });
        }
    }

    private static void Give(Entity bearer, List<(Enum Type, int Value)> statuses)
    {
        foreach (var (type, value) in statuses)
            _ = type is eBuffType buff ? bearer.Give(buff, value) : bearer.Give((eDebuffType)type, value);
    }

    private static List<(Enum Type, int Value)> ReadStatuses(string list) =>
        [.. Split(list).Select(static item => (StatusOf(item.Name), item.Count))];

    private static Enum StatusOf(string name) =>
        Enum.TryParse<eBuffType>(name, out var buff) ? buff
        : Enum.TryParse<eDebuffType>(name, out var debuff) ? debuff
        : throw new UnknownNameException(name, [.. Enum.GetNames<eBuffType>(), .. Enum.GetNames<eDebuffType>()]);

    private static IEnumerable<(T Entry, bool IsUpgraded)> Read<T>(string list, List<T> all) where T : Definition =>
        from item in Split(list)
        let name = item.Name.TrimEnd('+')
        let entry = Names.Find(name, all)
        from copy in Enumerable.Repeat(entry, item.Count)
        select (copy, item.Name.EndsWith('+'));

    private static IEnumerable<(string Name, int Count)> Split(string list) =>
        from item in list.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        let parts = item.Split('*')
        select (parts[0], parts.Length > 1 ? int.Parse(parts[1]) : 1);
}
