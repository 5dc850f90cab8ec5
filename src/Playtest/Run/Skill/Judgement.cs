/*
 * Reckons what a ward would do if it were taken now, as a Worth, from its effects and a Sight of
 * the battle. The public Of adds up the effects of one level; the private Of sends each to the
 * method for its kind, and effects that wrap others come back to it through OfAll, however deep
 * they are nested. Attacks, shields and conditions have methods of their own, and OfOther takes
 * what remains. No result is written back into the Sight here, so a shield from one effect does
 * not count for the next one.
 */
using Game;

namespace Playtest;

/// <summary>
/// What a player who knows the game thinks of wards. It reads their numbers as they stand in the content, and is only roughly right about all that
/// depends on what comes: nobody works that out before a shot.
/// </summary>
internal static class Judgement
{
    /// <summary>What one more ward on the field is worth to the next shot: not every one is hit.</summary>
    private const float Call = 2.5f;

    /// <summary>
    /// The level picks the list of effects, so the same ward can be judged by other numbers once it
    /// is upgraded. Without effects the Worth stays empty.
    /// </summary>
    public static Worth Of(ScrollSO ward, int level, Sight sight)
    {
        var worth = new Worth();
        foreach (var effect in ward.GetEffectsByLevel(level)) worth += Of(effect, sight);
        return worth;
    }

    /// <summary>
    /// Conditions count wholly or not at all, by a factor of 1 or 0. A counted wrapper multiplies
    /// what it holds, and sources other than bounces and wisps count as broken obstacles. A lasting
    /// effect folds its whole sum into Later, for no more turns than are left: a sum of 4 that
    /// lasts 3 turns, with 2 left, gives 8. An attack's buffs are added once, however often it
    /// hits.
    /// </summary>
    private static Worth Of(BaseDeckEffect effect, Sight sight) => effect switch
    {
        AttackEffect attack => OfAttack(attack, sight) + OfAll(attack.buffs, sight),
        ShieldEffect shield => new(Cover: OfShield(shield, sight)),
        ConditionalWrapperEffect condition => (Holds(condition, sight) ? 1 : 0) * OfAll(condition.nestedEffects, sight),
        CountMultiplierWrapperEffect count => (count.source switch
        {
            CountMultiplierWrapperEffect.eMultiplierSource.TurnBounceCount => sight.Bounces,
            CountMultiplierWrapperEffect.eMultiplierSource.WispCount => sight.Lanterns,
            _ => sight.Broken,
        }) * OfAll(count.nestedEffects, sight),
        PreTurnNoAttackConditionEffect patience => (sight.HasHeldBack ? 1 : 0) * OfAll(patience.nestedEffects, sight),
        DurationWrapperEffect lasting => new(Later: OfAll(lasting.nestedEffects, sight).Sum * Math.Min(lasting.duration, sight.TurnsLeft)),
        BuffEffect status => Statuses.Worth(status, sight),
        _ => OfOther(effect, sight),
    };

    /// <summary>
    /// An empty list gives an empty Worth; a null one throws, so nested effects and buffs must be
    /// set.
    /// </summary>
    private static Worth OfAll(IEnumerable<BaseDeckEffect> effects, Sight sight) => effects.Aggregate(new Worth(), (sum, effect) => sum + Of(effect, sight));

    /// <summary>
    /// Splits an attack into hits and damage, because Power is added to each hit. What doubles
    /// damage is therefore written as two hits, while a bonus raises the damage of one. An attack
    /// whose condition fails may have no hits, and then Power adds nothing either. A new kind of
    /// attack without an arm of its own counts as one hit of its value.
    /// </summary>
    private static Worth OfAttack(AttackEffect attack, Sight sight)
    {
        var (hits, damage) = attack switch
        {
            AllEnemyAttackEffect => (sight.Foes, attack.value),
            AttackIfNoScrolls => (sight.IsFieldBare ? sight.Foes : 0, attack.value),
            MultiAttackEffect many => (many.attackCount, attack.value),
            RandomAttackEffect random => (random.targetCount * random.targetCount, attack.value),
            DamagePerBounceEffect => (sight.Bounces, attack.value),
            PiercingAttackEffect piercing => (Math.Min(sight.Foes, 1 + piercing.passThroughCount), attack.value),
            CounterCollectAttackEffect => (sight.Counters, attack.value),
            ConditionCollectRepeatAttackEffect repeated => (1 + sight.Taken / repeated.perCollectCount, attack.value),
            DoubleDamageIfCollectedScrollsEffect many => (sight.Taken >= many.requiredScrollCount ? many.multiplier : 1, attack.value),
            DoubleDamageIfCounterGainedEffect => (sight.Counters > 0 ? 2 : 1, attack.value),
            DoubleDamageIfPoisonedEffect => (sight.Poison > 0 ? 2 : 1, attack.value),
            RepeatedAttackEffect => (2, attack.value),
            ObstacleDestroyBonusAttackEffect => (sight.Broken > 0 ? 2 : 1, attack.value),
            BounceBonusAttackEffect bouncing => (1, attack.value + bouncing.bounceBonusDamage * sight.Bounces),
            BounceObstacleBonusAttackEffect bouncing =>
                (1, attack.value + (sight.Bounces >= bouncing.bounceCountThreshold ? bouncing.bounceBonusDamage : 0) + (sight.Broken > 0 ? bouncing.obstacleDestroyBonusDamage : 0)),
            CollectCountBonusAttackEffect full => (1, attack.value + (sight.Taken >= full.requiredCollectCount ? full.bonusDamage : 0)),
            AttackPerScrollCountEffect counting => (1, counting.attackValue + attack.value * sight.Taken),
            PowerBurstAttackEffect => (1, 5 + (attack.value - 2) * sight.Power),
            ShieldDamageBurstEffect shield => (1, attack.value * (shield.damageSourceType == ShieldDamageBurstEffect.eTargetType.Self ? sight.Shield : sight.FoeShield) / 100),
            _ => (1, attack.value),
        };
        // Two hits of 6 with 2 Power make 2 * (6 + 2) = 16, but one hit of 6 with a bonus of 6
        // makes 12 + 2 = 14. A power burst of value 4 with 3 Power has 5 + 2 * 3 = 11 as its
        // damage, and 14 with this step.
        var harm = hits * (damage + sight.Power);
        // Adds what an attack brings besides harm. Healing is capped by the missing HP, so it is
        // worth nothing to an unhurt player. Below its required count, the attack with a bonus
        // shield falls through to plain harm.
        return attack switch
        {
            CollectCountBonusAttackAndShieldEffect both when sight.Taken >= both.requiredCollectCount => new(harm, both.bonusShield),
            OffensiveGuardEffect => new(harm, harm),
            HealOnUnblockedDamageEffect => new(harm, Later: Math.Min(harm, sight.MissingHp)),
            OnHitHealEffect healing => new(harm, Later: Math.Min(healing.healAmount, sight.MissingHp)),
            OnHitPowerDrainEffect => new(harm, sight.Blows, 3 * sight.TurnsLeft),
            _ => new(harm),
        };
    }

    /// <summary>
    /// A confirmed bounce shield is taken as the mean of its two amounts: 4 and 10 give 7 once
    /// there are enough bounces, and 4 before. The bounce and obstacle bonuses are separate, so a
    /// value of 5 with a bonus of 3 can reach 11. The threshold shield rises when at least half the
    /// HP is missing, as with 30 of 60; otherwise it gives its plain value.
    /// </summary>
    private static float OfShield(ShieldEffect shield, Sight sight) => shield switch
    {
        NoAttackShieldEffect => sight.HasHeldBack ? shield.value : 0,
        ShieldPerScrollCountEffect counting => counting.shieldValue + shield.value * sight.Taken,
        ShieldByReflectMatEffect => shield.value * sight.Mats,
        WispCountBonusShieldEffect => shield.value * sight.Lanterns,
        BounceConfirmShieldEffect bouncing => sight.Bounces >= bouncing.requiredBounceCount ? (shield.value + bouncing.targetShieldAmount) / 2f : shield.value,
        BounceObstacleBonusShieldEffect bouncing => shield.value + (sight.Bounces >= bouncing.bounceCountThreshold ? bouncing.bonusShieldValue : 0) + (sight.Broken > 0 ? bouncing.bonusShieldValue : 0),
        HealthThresholdShieldEffect low when 2 * sight.MissingHp >= sight.MaxHp => low.increasedShieldValue,
        _ => shield.value,
    };

    /// <summary>
    /// HasCounter is also met by a counter that comes with this shot, while GainedCounterThisTurn
    /// asks for just that. Condition types without an arm here are taken as a matter of more than 3
    /// bounces, whatever their requiredCount.
    /// </summary>
    private static bool Holds(ConditionalWrapperEffect condition, Sight sight) => condition.conditionType switch
    {
        ConditionalWrapperEffect.eConditionType.CollectScrollCount => sight.Taken >= condition.requiredCount,
        ConditionalWrapperEffect.eConditionType.GainedCounterThisTurn => sight.Counters > 0,
        ConditionalWrapperEffect.eConditionType.HasCounter => sight.HasCounter || sight.Counters > 0,
        ConditionalWrapperEffect.eConditionType.ShieldCount => sight.Shield >= condition.requiredCount,
        _ => sight.Bounces > 3,
    };

    /// <summary>
    /// Rough figures for all other effects; what costs the player is negative, and an effect
    /// without an arm is worth nothing. Healing is capped by the missing HP: 20 percent of 60 is
    /// 12, but only 8 when 8 are missing. A summoned lantern counts for its duration or the turns
    /// left and a half: value 4 for 3 turns, with 2 left, gives 4 * 2.5 = 10, and nothing once
    /// three are there. Extinction of everything must be matched before the plain one, which would
    /// catch it too.
    /// </summary>
    private static Worth OfOther(BaseDeckEffect effect, Sight sight) => effect switch
    {
        HpPerScrollCountEffect => new(Later: -sight.Taken * effect.value),
        ConsumeEffect => new(Later: -effect.value),
        HealPercentageEffect => new(Later: Math.Min(effect.value * sight.MaxHp / 100f, sight.MissingHp)),
        HealEffect => new(Later: Math.Min(effect.value, sight.MissingHp)),
        HealTakenDamageEffect => new(Later: effect.value + 2),
        ShieldByTotalPoisonEffect => new(Cover: effect.value * sight.Poison),
        ShieldPerPoisonedEnemyEffect => new(Cover: sight.Poison > 0 ? effect.value * sight.Foes : 0),
        StrengthToShieldEffect => new(Cover: effect.value * sight.Power),
        DoubleCurrentShieldEffect => new(Cover: sight.Shield + 4),
        ShieldToCounterEffect => new(effect.value * Math.Min(sight.Blows, 2)),
        CounterGainOnLastTurnDamageEffect => new((effect.value + 8) * Math.Min(sight.Blows, 2)),
        SummonEffect lantern => new(Later: sight.Lanterns >= 3 ? 0 : effect.value * Math.Min(lantern.summonDuration, sight.TurnsLeft + 0.5f)),
        WispEnhanceEffect => new((effect.value + 5) * sight.Lanterns, Later: effect.value * sight.Lanterns),
        WispImmediateAttackEffect => new(5 * sight.Lanterns),
        WispExplodeEffect => new(Later: (effect.value + 2) * sight.Lanterns),
        WispShieldOnAttackEffect => new(Cover: 2 * effect.value * sight.Lanterns),
        SplitProjectileEffect or WispCountBonusSplitProjectileEffect => new(Later: 5),
        ExplosionEffect => new(Later: 8),
        AccelerationBounceEffect => new(Later: 3 * effect.value),
        DecreaseCollisionCountEffect => new(Later: -4 * effect.value),
        MatEffect => new(Later: 2 * effect.value),
        SpawnObstacleEffect => new(Later: -effect.value),
        SpawnTokenScrollEffect => new(Later: 3 * effect.value),
        SpawnScrollEffect or SpawnBasicAttackShieldScrollEffect or MadeWardsEffect => new(Later: Call * effect.value),
        WaitingCooldownEffect or DecreaseSpawnedScrollCooldownEffect => new(Later: 4),
        ExtinctionScrollEffect { removeAll: true } => new(Later: -8),
        ExtinctionScrollEffect => new(Later: -Call * effect.value),
        UseAllWaitingBasicAttackEffect => new(2 * (6 + sight.Power)),
        ScrollAmplifyEffect or ChangeRandomScrollsEffect or UpgradeEffect or IncreaseBasicShieldInFogEffect => new(Later: 6),
        RemoveShieldSelfEffect => new(Cover: -sight.Shield),
        RemoveFromDeckEffect => new(Later: -5),
        RemoveDebuffEffect => new(Later: 2),
        GetGoldEffect => new(Later: 2),
        GuaranteedCriticalBuffEffect => new(Later: 3),
        _ => default,
    };
}
