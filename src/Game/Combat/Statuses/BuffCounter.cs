/*
 * Answers a blow through StrikeBack, which hangs on the owner's OnBlowToAnswer from OnInitApply
 * until OnRemove. StrikeBack raises the owner's isCounterAttack and starts DelayedCounterDamage,
 * which waits, plays the animation and deals BaseValue. TurnDown counts the turns apart from that
 * damage.
 */
namespace Game;

/// <summary>Strikes back at whoever hits the bearer. What hurts the attacker more does not count.</summary>
public sealed class BuffCounter : StatusBase
{
    private Entity? counterTarget;
    private bool isMaintain;

    public float delay { get; init; } = 0.6f;

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        owner.OnBlowToAnswer += StrikeBack;
    }

    /// <summary>The next turn-down is skipped.</summary>
    public void SetActiveMaintain() => isMaintain = true;

    /// <summary>Only the turns go; the value is the damage.</summary>
    public override bool TurnDown()
    {
        if (!isMaintain) return --remainingTurns <= 0;
        isMaintain = false;
        return false;
    }

    public override void OnRemove() => Owner.OnBlowToAnswer -= StrikeBack;

    public override void PlayEffect() => PlayEffectOn(counterTarget);

    private void StrikeBack(Entity attacker)
    {
        // Raised before the steps start, since BuffCounterOnHit waits on this flag before it adds
        // Counter.
        Owner.isCounterAttack = true;
        Owner.Act(DelayedCounterDamage(attacker));
    }

    private Steps DelayedCounterDamage(Entity attacker)
    {
        using var action = Owner.BeginAction();
        using var struck = attacker.BeginAction();
        try
        {
            counterTarget = attacker;
            if (Owner.StatusMgr.HasBuffType(eBuffType.Retribution))
            {
                yield return Wait.Seconds(0.2f);
                if (attacker.IsDead) yield break;
            }
            // The animation takes its time out of the delay, so the blow lands after 0.6 s by
            // default, or 0.8 s with Retribution.
            yield return Wait.Seconds(delay - Owner.CounterTime);
            if (!attacker.IsDead)
            {
                Owner.CounterAnim(attacker);
                yield return Wait.Seconds(Owner.CounterTime);
                PlayEffect();
                if (!attacker.IsDead) attacker.ConsumeHP(attacker.DamageShield(BaseValue), Owner);
            }
            yield return Wait.Seconds(0.1f);
        }
        finally
        {
            // Runs on the early exit too; a flag left up would keep BuffCounterOnHit waiting.
            Owner.isCounterAttack = false;
        }
        Owner.EffectExecuted();
    }
}
