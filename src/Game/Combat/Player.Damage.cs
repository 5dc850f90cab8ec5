/*
 * Adds the player's relics, poses, events and achievements to the common rules of combat. Most
 * overrides call the base method and then react to its result, but Attack lets relics and on-hit
 * effects act before the blow, and ConsumeHP first checks whether the loss counts at all. Damage
 * that the player pays itself also ends in ConsumeHP. PerformReflectOrCounterDamage runs over
 * several frames and marks that time with isCounterAttack.
 */
namespace Game;

// What only the player does when it strikes, is struck, or gains something.
public sealed partial class Player
{
    public override DamageInfo Attack(Entity target, int damage, BlowKind blow = BlowKind.Common)
    {
        if (IsDead) return default; // the blow before has cost too much, or this one was on its way
        if (target != this) RelicMgr.Trigger(RelicEffectTrigger.OnAttack, target);
        // Count is read anew each time, so an effect that appends another one does not break the
        // loop, and the new one runs too.
        for (var i = 0; i < onHitEffectsForCurrentAttack.Count; i++) onHitEffectsForCurrentAttack[i](target);
        var result = base.Attack(target, damage, blow);
        DidAttackThisTurn = true;
        return result;
    }

    public override int TakeDamage(int damage, Entity? attacker)
    {
        var hpDamage = base.TakeDamage(damage, attacker);
        // A deadly blow stops here: LastHpDamageTaken keeps its earlier value, and neither the
        // event nor the shake follows.
        if (IsDead) return hpDamage;
        LastHpDamageTaken = hpDamage;
        OnDamageEvent();
        if (attacker.Exists && attacker != this && !HasDodged) CameraMoxa.Shake();
        return hpDamage;
    }

    public override int DamageShield(int damage)
    {
        var rest = base.DamageShield(damage);
        // Nothing has come through the shield, so the whole blow counts as blocked.
        if (rest <= 0) Graphics?.OnBlock();
        return rest;
    }

    /// <summary>What is still on its way when the battle is won does no harm.</summary>
    public override void ConsumeHP(int damage, Entity? attacker)
    {
        if (damage <= 0 || IsDead || BaseStageManager is { TurnState: eTurnState.Won }) return;
        base.ConsumeHP(damage, attacker);
        // This is also set when the player pays with its own HP, since SelfConsumeHP comes through
        // here.
        HasTakenDamage = true;
        OnDamagedHP?.Invoke(Stats);
        InfoUIEventDispatcher.NotifyHpChanged();
    }

    public override void AddShield(int shield)
    {
        base.AddShield(shield);
        if (ShieldPoint >= 50) AchievementManager.Unlock(eAchievement.Battle_Protect_2);
    }

    public override void AddPower(int power)
    {
        base.AddPower(power);
        // The total counts, not the gain: 14 is not enough, 15 is.
        if (PowerPoint > 14) AchievementManager.Unlock(eAchievement.Battle_Strength_3);
    }

    public override void Heal(Entity target, int amount)
    {
        base.Heal(target, amount);
        OnHeal?.Invoke(target);
        InfoUIEventDispatcher.NotifyHpChanged();
    }

    public override int GetModifiedDamage(int baseDamage, Entity? target) => RelicMgr.ModifyAttack(baseDamage, target);
    protected override int ReduceIncomingDamage(int damage) => RelicMgr.ApplyFinalDamageReducers(damage);
    protected override int ReduceDamageFlatly(int damage) => RelicMgr.ApplyFlatDamageReduction(damage);

    protected override bool SurvivesLethalDamage(int hpDamage)
    {
        // The relic is asked only when the blow would kill: at 12 HP, 11 damage returns false and
        // 12 triggers it.
        if (hpDamage < 1 || hpDamage < CurrentHp || RelicMgr.GetRelic<SurviveLethalDamageEffect>() is not { IsAvailable: true } relic) return false;
        relic.TriggerEffect();
        Graphics?.OnBlock();
        return true;
    }

    public override void SelfConsumeHP(int damage) => ConsumeHP(RelicMgr.ApplySelfDamageModifier(damage), this);

    /// <summary>Damage in the player's name that nothing of the player's changes.</summary>
    public void DealDamageAsEffect(Entity? target, int damage)
    {
        // This bypasses Attack, so no OnAttack relic or on-hit effect answers, and
        // DidAttackThisTurn stays as it is.
        if (target.Exists && !target.IsDead) target.TakeDamage(damage, this);
    }

    /// <summary>Strikes back after a moment. The turn waits only for actions that the caller has begun.</summary>
    public void PerformReflectOrCounterDamage(Entity target, int damage)
    {
        // Set before the steps begin, so that it already holds when this method returns.
        isCounterAttack = true;
        Act(StrikeBack());

        Steps StrikeBack()
        {
            try
            {
                yield return Wait.Seconds(0.2f);
                if (!target.IsDead) Graphics?.OnCounterAttack();
                yield return Wait.Frame;
                yield return Wait.Seconds(CounterTime);
                // The target may have died during the waits, so it is checked again before the
                // damage.
                if (!target.IsDead)
                {
                    RandomEnemyDamage.DealEffectDamage(this, target, damage, Blows.Shot);
                    if (!target.HasDodged) AudioController.PlaySound(new("slashHit"));
                }
                yield return Wait.Seconds(0.1f);
                yield return ActionsOver;
            }
            finally
            {
                // In finally, so that the mark is also cleared when the steps fail or are disposed
                // of halfway.
                isCounterAttack = false;
            }
        }
    }
}
