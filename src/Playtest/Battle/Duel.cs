namespace Playtest;

/// <summary>The player and some enemies face to face, on no stage, with no relics.</summary>
public sealed class Duel : IDisposable
{
    /// <summary>What the enemies of the battle intend.</summary>
    private static readonly PatternList strike = new() { patternList = [new() { patternName = EnemyPattern.Attack, minValue = 6, maxValue = 6 }] };

    private readonly PlayedGame game;

    public Duel(params int[] enemyHp)
    {
        game = new PlayedGame(() =>
        {
            Player = Pupils.Make(Tray.Make(), effects: null);
            Scenes.Add(Player.Object);
            Battle = new BattleSystem { Enabled = false, Player = Player };
            Scenes.Add(new SceneObject("Battle") { Components = [Battle] });
            Player.SetStageManager(Battle);
            Player.SetStat(new SaveStats(50, 50));
            foreach (var hp in enemyHp) Battle.Enemies.Add(NewEnemy(hp, strike));
        });
    }

    public Player Player { get; private set; } = null!;
    public BattleSystem Battle { get; private set; } = null!;
    public Enemy Enemy => Battle.Enemies[0];
    public PlayedGame Game => game;

    /// <summary>An enemy of the battle that has no part in it yet.</summary>
    public Enemy NewEnemy(int hp, params PatternList[] plans)
    {
        var definition = new EnemySO { CodeName = "Broom", Id = 30020, Figure = "enemy-broom", PlanList = plans };
        var enemy = Foes.Make(definition);
        Scenes.Add(enemy.Object);
        enemy.SetEnemyData(Battle, definition, 0);
        enemy.SetStat(new SaveStats(hp, hp));
        return enemy;
    }

    public void Dispose() => game.Dispose();
}
