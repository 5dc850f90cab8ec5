/*
 * Builds a small battle by hand inside a played game, so that tests can call combat methods
 * directly and read the outcome at once. The callback in the constructor fills Player and Battle,
 * and NewEnemy makes the enemies that go into the battle's list. The Give extensions look up the
 * base of a status by its type and hand it to the bearer's status manager. Dispose ends the game,
 * so a duel belongs in a using.
 */
using Engine;
using Game;
using Playtest;

namespace Game.Tests;

/// <summary>The player and some enemies face to face, with no relics, and nothing else around.</summary>
internal sealed class Duel : IDisposable
{
    private readonly PlayedGame game;

    public Duel(params int[] enemyHp)
    {
        game = new PlayedGame(() =>
        {
            Player = (Player)Stand(new Player(), new RelicManager());
            Battle = new BattleSystem { Enabled = false, Player = Player };
            Running.Scenes.Add(new SceneObject("Battle") { Components = [Battle] });
            Player.SetStageManager(Battle);
            Player.SetStat(new SaveStats(50, 50));
            // Duel(40, 5) puts 40 HP at Enemies[0] and 5 at Enemies[1]. Without arguments the list
            // stays empty: Player can be used, but Enemy throws.
            foreach (var hp in enemyHp) Battle.Enemies.Add(NewEnemy(hp));
        });
    }

    public Player Player { get; private set; } = null!;
    public BattleSystem Battle { get; private set; } = null!;
    public Enemy Enemy => Battle.Enemies[0];
    public PlayedGame Game => game;

    /// <summary>An enemy of the battle that has no part in it yet.</summary>
    public Enemy NewEnemy(int hp, params PatternList[] plans)
    {
        var enemy = (Enemy)Stand(new Enemy { EnemyPatternList = plans });
        enemy.SetEnemyData(Battle, new EnemySO { CodeName = "Broom" }, 0);
        enemy.SetStat(new SaveStats(hp, hp));
        return enemy;
    }

    public void Dispose() => game.Dispose();

    private static Entity Stand(Entity entity, params Component[] others)
    {
        Running.Scenes.Add(new SceneObject(entity.GetType().Name) { Components = [new EntityStatusManager(), .. others, entity] });
        return entity;
    }
}

internal static class Applying
{
    /// <summary>Gives a status as the game's effects do.</summary>
    public static StatusBase? Give(this Entity entity, eBuffType type, int value, object? extraData = null) =>
        entity.StatusMgr.AddBuff(entity.StatusMgr.GetBuffBaseForType(type), value, extraData);

    public static StatusBase? Give(this Entity entity, eDebuffType type, int value, object? extraData = null) =>
        entity.StatusMgr.AddBuff(entity.StatusMgr.GetDebuffBaseForType(type), value, extraData);
}
