/*
 * Takes a fifth of the HP of an Elite or Boss when OnBattleStart is triggered for it.
 */
namespace Game;

/// <summary>Champions and lords begin a battle with less HP.</summary>
public sealed class WeakenEliteBossEffect : BaseRelicEffect
{
    private const float LostShare = 0.2f;

    public override void Trigger(RelicEffectTrigger trigger, Enemy enemy, EnemySO enemySO)
    {
        if (trigger != RelicEffectTrigger.OnBattleStart || enemySO.EnemyKind is not (EnemyKind.Elite or EnemyKind.Boss)) return;
        PlayRelicIconEffect();
        // The share is of MaxHp, not of the current HP: 200 gives 40.
        enemy.ReduceHp(Rounding.RoundAway(enemy.MaxHp * LostShare));
    }
}
