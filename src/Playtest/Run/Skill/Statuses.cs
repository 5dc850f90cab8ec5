/*
 * Estimates in HP what a status is worth, from its type, its own numbers and the Sight of the
 * battle. The switch picks one formula by type and spreads the result over Damage, Cover and
 * Later. Poison goes through two helpers: one handles targets and the bonus shield, the other sums
 * what a dose does over the turns left. Nothing is stored, so the same status and Sight give the
 * same Worth.
 */
using Game;

namespace Playtest;

/// <summary>The same for statuses that wards give, to the pupil and to foes.</summary>
internal static class Statuses
{
    /// <summary>Attacks of a turn: each of them carries Power.</summary>
    private const float Strokes = 3;

    /// <summary>
    /// The first arm that fits wins, so statuses that hit the player must stand before the plain
    /// VulnerableEffect, BreakEffect and ChillEffect arms, or a drawback would count as a gain. A
    /// status without an arm is worth 6 Later. Strength 2 with 3 turns left gives 2 * 3 / 2 = 3
    /// Damage and 2 * 3 * 3 = 18 Later. A delayed attack counts only when TurnsLeft is greater than
    /// its value.
    /// </summary>
    public static Worth Worth(BuffEffect status, Sight sight) => status switch
    {
        StrengthEffect => new(status.value * Strokes / 2, Later: status.value * Strokes * sight.TurnsLeft),
        StrengthAmplifyEffect => new(Later: Strokes * sight.TurnsLeft),
        StrengthDownOnTurnEndEffect => new(status.value * Strokes),
        PoisonEffect poison => OfPoison(poison, sight),
        ApplyPoisonOnNextAttackEffect => new(Later: OfPoison(status.value, sight)),
        ApplyPoisonOnHitEffect hits => new(Later: Strokes * Math.Min(hits.duration, sight.TurnsLeft + 1) * OfPoison(status.value, sight)),
        DoubleEnemyPoisonEffect => new(Later: 1.5f * sight.Poison),
        CounterAttackEffect => new(status.value * sight.Blows),
        CounterOnHitEffect => new(status.value * Math.Max(0, sight.Blows - 1) * 1.5f),
        CounterOnTurnStartEffect counter => new(Later: status.value * Math.Min(counter.duration, sight.TurnsLeft) * Math.Max(1, sight.Blows)),
        CounterGainOnShieldEffect => new(Later: status.value / 2f),
        MaintainCounterEffect => new(Later: 5),
        ApplyRetaliationShieldEffect => new(sight.Shield * Math.Min(sight.Blows, 2) / 2f),
        NextTurnShieldEffect => new(Later: 0.8f * status.value * Math.Min(1, sight.TurnsLeft)),
        ShieldOnTurnStartEffect shield => new(Later: 0.8f * shield.shieldAmount * Math.Min(status.value, sight.TurnsLeft)),
        ExtendShieldBuffEffect => new(Later: sight.Shield / 2f),
        IncreaseShieldGainedEffect or ShieldAmplifyEffect => new(Cover: 5),
        GainShieldOnHitEffect => new(Cover: status.value * sight.Blows),
        ShieldOnDamageDealtEffect => new(Cover: status.value * Strokes),
        AddShieldBlockEffect => new(Cover: -4),
        DamageToOneFrameEffect => new(Cover: 12 * sight.Blows),
        AvoidanceEffect => new(Cover: sight.Blows > 0 ? 9 : 4),
        DebuffImmunityEffect => new(Later: 2),
        CriticalEffect or ForceCriticalEffect => new(8 * Math.Min(2, status.value)),
        ApplyNextAttackPiercingEffect => new(sight.Foes > 1 ? 8 : 0),
        VulnerableEffect { targetType: TargetType.Player } or BreakEffect { targetType: TargetType.Player } or BreakEffect { affectsPlayer: true } or ChillEffect { targetType: TargetType.Player } => new(Later: -4),
        VulnerableEffect => new(4, Later: 4 * Math.Min(status.value - 1, sight.TurnsLeft)),
        BreakEffect => new(Later: 1),
        ChillEffect chill => new(Cover: 2.5f * sight.Blows, Later: chill.useCondition ? 4 : 0),
        ApplyTempSuppressionEffect => new(Cover: status.value * sight.Blows),
        PowerDrainEffect => new(Cover: status.value * sight.Blows, Later: status.value * Strokes * sight.TurnsLeft),
        ConstraintsDebuffEffect => new(Later: -5),
        DisarrayDebuffEffect => new(Later: -8),
        DelayedAttackEffect storm => new(Later: storm.damage * sight.Foes * (sight.TurnsLeft > status.value ? 0.9f : 0)),
        ApplyDamageOnPlayerHpLossEffect or DamageRandomEnemyOnHPLossEffect => new(status.value, Later: status.value * Math.Min(2, sight.TurnsLeft)),
        GetGoldOnHaveShieldEffect => new(Later: 2),
        _ => new(Later: 6),
    };

    private static Worth OfPoison(PoisonEffect poison, Sight sight)
    {
        // A negative targetCount stands for all foes. The bonus shield counts only if the status
        // has a condition and some foe is already poisoned.
        var victims = poison.targetCount < 0 ? sight.Foes : poison.targetCount;
        return new(Cover: poison.useCondition && sight.Poison > 0 ? poison.bonusShield : 0, Later: victims * OfPoison(poison.value, sight));
    }

    /// <summary>It adds to what is there, and all of it shrinks by one each turn.</summary>
    private static float OfPoison(float value, Sight sight)
    {
        // The dose works until the battle ends or the poison runs out, whichever comes first.
        // Existing poison is shared evenly among the foes in whole numbers, so 5 on 2 foes counts
        // as 2 each.
        var turns = Math.Min(sight.TurnsLeft + 0.5f, value + sight.Poison / Math.Max(1, sight.Foes));
        // Only a first dose pays for the shrinking: 3 on clean foes over 3 turns gives 9 - 3 = 6,
        // which is 3 + 2 + 1. On poisoned foes the full value counts for each turn.
        return value * turns - (sight.Poison > 0 ? 0 : turns * (turns - 1) / 2);
    }
}
