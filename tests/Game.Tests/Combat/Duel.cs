using Engine;
using Game;
using Playtest;

namespace Game.Tests;

/// <summary>The player and some enemies face to face, with the usual statuses, no relics, and nothing else around.</summary>
internal sealed class Duel : IDisposable
{
    private static readonly StatusBase[] Statuses =
    [
        Buff(eBuffType.Avoidance, d => new BuffAvoidance { statusSO = d }, eBuffTickTiming.None),
        Buff(eBuffType.DebuffImmunity, d => new BuffImmunity { statusSO = d }, eBuffTickTiming.None),
        Buff(eBuffType.Endurance, d => new BuffDamageToOneFrame { statusSO = d }, eBuffTickTiming.OnMyTurnStart),
        Buff(eBuffType.ExtendShield, d => new BuffExtendShield { statusSO = d }, eBuffTickTiming.OnMyTurnStart),
        Buff(eBuffType.ProtectionAmplification, d => new BuffProtectionAmplification { statusSO = d }, eBuffTickTiming.OnMyTurnEnd),
        Debuff(eDebuffType.Suppression, d => new DebuffSuppression { statusSO = d }, eBuffTickTiming.OnMyTurnEnd, countsTurns: false),
        Debuff(eDebuffType.Chills, d => new DebuffChills { statusSO = d }, eBuffTickTiming.OnMyTurnEnd),
        Debuff(eDebuffType.Vulnerable, d => new DebuffVulnerable { statusSO = d }, eBuffTickTiming.OnTurnEnd),
        Debuff(eDebuffType.Break, d => new DebuffBreak { statusSO = d }, eBuffTickTiming.OnMyTurnEnd),
        Debuff(eDebuffType.ShieldBlock, d => new DebuffShieldBlock { statusSO = d }, eBuffTickTiming.OnMyTurnEnd),
        Debuff(eDebuffType.Poison, d => new DebuffPoison { statusSO = d }, eBuffTickTiming.None),
        Debuff(eDebuffType.Bleeding, d => new DebuffBleeding { statusSO = d }, eBuffTickTiming.None),
        Debuff(eDebuffType.Fainting, d => new DebuffFainting { statusSO = d }, eBuffTickTiming.OnMyTurnEnd),
    ];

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
        Running.Scenes.Add(new SceneObject(entity.GetType().Name) { Components = [new EntityStatusManager { statusDataList = Statuses }, .. others, entity] });
        return entity;
    }

    private static StatusBase Buff(eBuffType type, Func<BuffSO, StatusBase> make, eBuffTickTiming timing) =>
        make(new() { StatusType = eStatusType.Buff, BuffType = type, TickTiming = timing, IsDisplayTurn = true, HideIcon = true });

    private static StatusBase Debuff(eDebuffType type, Func<BuffSO, StatusBase> make, eBuffTickTiming timing, bool countsTurns = true) =>
        make(new() { StatusType = eStatusType.DeBuff, DebuffType = type, TickTiming = timing, IsDisplayTurn = countsTurns, HideIcon = true });
}

internal static class Applying
{
    /// <summary>Gives a status as the game's effects do.</summary>
    public static StatusBase? Give(this Entity entity, eBuffType type, int value, object? extraData = null) =>
        entity.StatusMgr.AddBuff(entity.StatusMgr.GetBuffBaseForType(type), value, extraData);

    public static StatusBase? Give(this Entity entity, eDebuffType type, int value, object? extraData = null) =>
        entity.StatusMgr.AddBuff(entity.StatusMgr.GetDebuffBaseForType(type), value, extraData);
}
