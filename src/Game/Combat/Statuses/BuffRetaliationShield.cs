/*
 * Answers a blow with the owner's shield as damage: StrikeBack, on OnBlowToAnswer until OnRemove,
 * raises isCounterAttack and starts Retaliate. BuffCounter answers the same event and uses the
 * same flag, so Retaliate lowers it only when the owner had no Counter as it began.
 */
namespace Game;

/// <summary>Retribution: whoever hits the bearer takes the shield it has left as damage.</summary>
public sealed class BuffRetaliationShield : StatusBase
{
    public float delay { get; init; } = 0.2f;

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        owner.OnBlowToAnswer += StrikeBack;
    }

    public override void OnRemove() => Owner.OnBlowToAnswer -= StrikeBack;

    private void StrikeBack(Entity attacker)
    {
        if (Owner.ShieldPoint <= 0) return;
        Owner.isCounterAttack = true;
        // The shield is read now, so a change to it during the waits does not alter the damage.
        Owner.Act(Retaliate(attacker, Owner.ShieldPoint));
    }

    private Steps Retaliate(Entity attacker, int damage)
    {
        using var action = Owner.BeginAction();
        using var struck = attacker.BeginAction();

        // A Counter strikes back at the same hit, later, and then ends the counter-attack for both.
        var isLast = !Owner.StatusMgr.HasBuffType(eBuffType.Counter);
        try
        {
            yield return Wait.Seconds(delay);
            Owner.PlayEffect(Gains.ShellToBlow, 1);
            // The delay runs twice, the second time with the animation inside it: by default 0.2 +
            // 0.2 = 0.4 s to the blow, ahead of Counter's 0.8 s.
            yield return Wait.Seconds(delay - Owner.CounterTime);
            if (!attacker.IsDead) Owner.CounterAnim(attacker);
            yield return Wait.Seconds(Owner.CounterTime);
            if (attacker.IsDead) yield break;
            attacker.TakeDamage(damage, Owner);
            if (!attacker.HasDodged) PlayEffectOn(attacker);
            Owner.EffectExecuted();
        }
        finally
        {
            if (isLast) Owner.isCounterAttack = false;
        }
    }
}
