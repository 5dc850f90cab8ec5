namespace Game;

// What only an enemy does when it strikes or is struck.
public partial class Enemy
{
    public override DamageInfo Attack(Entity target, int damage)
    {
        if (target.IsDead) return default;
        if (StatusMgr.HasBuffType(eBuffType.PoisonOnNextAttack))
        {
            if (PlayerStateManager is not null) target.ApplyPoisonDamage(PlayerStateManager.PoisonOnAttackValue);
            StatusMgr.OnEffectActive(eBuffType.PoisonOnNextAttack);
        }
        if (target.IsPlayer) PlayHit(target, 2);
        EntityAnimator?.SetTrigger(attackAnimTrigger);
        DidAttackThisTurn = true;
        return base.Attack(target, damage);
    }

    public override int TakeDamage(int damage, Entity? attacker)
    {
        var hpDamage = base.TakeDamage(damage, attacker);
        if (!IsDead && attacker is not null) OnDamageEvent();
        return hpDamage;
    }

    public override void CounterAnim(Entity target)
    {
        EntityAnimator?.SetTrigger(attackAnimTrigger);
        if (target.IsPlayer) PlayHit(target, 1);
    }

    /// <summary>Shows and sounds this enemy's hit on somebody.</summary>
    public void PlayHit(Entity target, float seconds)
    {
        if (HitEffect is null) return;
        target.PlayEffect(HitEffect, seconds);
        AudioController.PlaySound(HitSound, 1);
    }

    protected override int ReduceIncomingDamage(int damage) => AbilityBase?.TakeDamageCompute(damage) ?? damage;
}
