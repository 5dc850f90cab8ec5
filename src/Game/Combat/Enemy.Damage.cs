namespace Game;

// What only an enemy does when it strikes or is struck.
public partial class Enemy
{
    /// <summary>How long every attack swings before it strikes.</summary>
    public const float SwingTime = 0.4f;

    /// <summary>How far from the middle of its target a foe stands when it strikes.</summary>
    private const float Reach = 1.9f;

    /// <summary>When the last attack began to swing of itself.</summary>
    private float swungAt = float.MinValue;
    private Lunge? lunge;

    public override DamageInfo Attack(Entity target, int damage, BlowKind blow = BlowKind.Common)
    {
        if (target.IsDead || !CanAct) return default;
        if (StatusMgr.HasBuffType(eBuffType.PoisonOnNextAttack))
        {
            if (PlayerStateManager.Exists) target.ApplyPoisonDamage(PlayerStateManager.PoisonOnAttackValue);
            StatusMgr.OnEffectActive(eBuffType.PoisonOnNextAttack);
        }
        if (Time.Now - swungAt > 2 * SwingTime) StrikeFromAfar(target);
        DidAttackThisTurn = true;
        var result = base.Attack(target, damage, blow);
        if (target is { IsPlayer: true, HasDodged: false }) PlayHit(target, 2);
        return result;
    }

    public override int TakeDamage(int damage, Entity? attacker)
    {
        var hpDamage = base.TakeDamage(damage, attacker);
        if (!IsDead && attacker.Exists) OnDamageEvent();
        return hpDamage;
    }

    public override void CounterAnim(Entity target)
    {
        StrikeFromAfar(target);
        if (target.IsPlayer) PlayHit(target, 1);
    }

    /// <summary>Shows and sounds this enemy's hit on somebody.</summary>
    public void PlayHit(Entity target, float seconds)
    {
        if (HitEffect is null) return;
        target.PlayEffect(HitEffect, seconds);
        AudioController.PlaySound(HitSound, 1);
    }

    /// <summary>Begins the movement of an attack, which strikes after <see cref="SwingTime"/>.</summary>
    public void Swing()
    {
        if (!CanAct || StatusMgr.HasDebuffType(eDebuffType.Fainting)) return;
        swungAt = Time.Now;
        SpriteController?.skillIndex = attackSpriteIndex;
        EntityAnimator?.SetTrigger(attackAnimTrigger);
        if (AbilityBase?.StaysInPlace != true && curTarget is { Exists: true } target) lunge.Alive()?.To(target.Object.Position.X + Reach);
    }

    /// <summary>Lets an attack begin its movement during the pause before it, so that it strikes when it hurts. Before anything else the foe only stirs.</summary>
    private void SwingBefore(Pattern step, float pause)
    {
        if (step.patternName == EnemyPattern.Attack) After(pause - SwingTime, Swing);
        else TakeStance(pause - HopTime);
        if (pause > SwingTime + HopTime) TakeStance(pause - SwingTime - HopTime);
    }

    /// <summary>There is no time to swing, nor to go there: ink does.</summary>
    private void StrikeFromAfar(Entity target)
    {
        EntityAnimator?.SetTrigger(attackAnimTrigger, from: SwingTime);
        LightStroke.Show(LightStroke.Ink, Middle, target.Middle);
    }

    protected override int ReduceIncomingDamage(int damage) => AbilityBase?.TakeDamageCompute(damage) ?? damage;
}
