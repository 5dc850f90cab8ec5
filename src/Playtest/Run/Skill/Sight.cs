using Game;

namespace Playtest;

/// <summary>What a player sees when judging wards: the battle, and what the shot that would take them does.</summary>
internal sealed record Sight
{
    /// <summary>Wards in the shot, and those of them that give Counter.</summary>
    public int Taken { get; init; } = 5;
    public int Counters { get; init; } = 1;
    public int Bounces { get; init; } = 4;

    public int Foes { get; init; } = 2;

    /// <summary>Blows that the foes are about to strike.</summary>
    public int Blows { get; init; } = 2;
    public int Power { get; init; }
    public int Shield { get; init; } = 8;
    public int FoeShield { get; init; }
    public int Lanterns { get; init; } = 1;
    public int Mats { get; init; } = 1;

    /// <summary>Poison on all foes together.</summary>
    public int Poison { get; init; } = 6;
    public int Broken { get; init; } = 1;
    public bool IsFieldBare { get; init; }
    public bool HasCounter { get; init; } = true;
    public bool HasHeldBack { get; init; }
    public int MaxHp { get; init; } = 70;
    public int MissingHp { get; init; } = 20;

    /// <summary>Turns that the battle will last.</summary>
    public float TurnsLeft { get; init; } = 3;

    /// <summary>What is so before a shot.</summary>
    public static Sight Of(BaseStageManager stage)
    {
        var (player, foes) = (stage.Player, stage.AliveEnemies);
        var effects = player.DeckEffectManager;
        return new()
        {
            Foes = foes.Count,
            Blows = foes.Sum(static foe => foe.SetPatternList.Count(static step => step.patternName == EnemyPattern.Attack)),
            Power = player.PowerPoint,
            Shield = player.ShieldPoint,
            FoeShield = foes.FirstOrDefault()?.ShieldPoint ?? 0,
            Lanterns = effects?.ActiveSummons.Count(static summon => summon.IsOwnerPlayer) ?? 0,
            Mats = effects?.ActiveReflectMatCount ?? 0,
            Poison = foes.Sum(static foe => foe.StatusMgr.GetDebuffValue(eDebuffType.Poison)),
            Broken = 0,
            HasCounter = player.StatusMgr.HasBuffType(eBuffType.Counter),
            HasHeldBack = PreTurnNoAttackConditionEffect.HasHeldBack(player),
            MaxHp = player.MaxHp,
            MissingHp = player.MaxHp - player.CurrentHp,
            TurnsLeft = Math.Clamp(foes.Sum(static foe => foe.CurrentHp) / 30f, 0, 5),
        };
    }
}
