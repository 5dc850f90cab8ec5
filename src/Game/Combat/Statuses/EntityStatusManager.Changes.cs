namespace Game;

// What the statuses make of damage, power and shield. Each gets what the one before it left, in order of application.
public sealed partial class EntityStatusManager
{
    /// <summary>Outgoing damage. What a combatant does to itself stays as it is.</summary>
    public int ApplyDamageMods(int damage, Entity? target)
    {
        if (target == ownerEntity) return damage;
        foreach (var status in ActiveStatus) damage = status.ModifyDamage(damage, target);
        return damage;
    }

    /// <summary>Incoming damage; then the statuses tick that last for some hits.</summary>
    public int ApplyTakeDamageMods(int damage)
    {
        var statuses = Snapshot();
        foreach (var status in statuses) damage = status.ModifyTakeDamage(damage, attacker: null);
        GiveBack(statuses);
        OnTakeDamage();
        return damage;
    }

    /// <summary>A change of power. Of several amplifiers only the first counts.</summary>
    public int ApplyPowerGainedMods(int power)
    {
        var isAmplified = false;
        foreach (var status in ActiveStatus)
        {
            if (status is BuffStrengthAmplify && isAmplified) continue;
            isAmplified |= status is BuffStrengthAmplify;
            power = status.ModifyPowerGained(power);
        }
        return power;
    }

    /// <summary>A gain of shield. Of several amplifiers only the first counts; what Break and a relic take adds up and comes last.</summary>
    public int ApplyShieldMods(int shield)
    {
        var isAmplified = false;
        var reduction = 0f;
        var statuses = Snapshot();
        foreach (var status in statuses)
        {
            if (status is DebuffBreak weakness) reduction += 1 - weakness.Ratio;
            if (status is BuffShieldAmplify && isAmplified) continue;
            isAmplified |= status is BuffShieldAmplify;
            shield = status.ModifyShield(shield);
        }
        GiveBack(statuses);
        if (ownerEntity is Player player && player.RelicMgr.GetRelic<ReduceProtectionEffect>() is { } relic) reduction += relic.GetCurrentReductionRate();
        if (reduction > 0) shield = Rounding.RoundAway((1 - Math.Min(reduction, 1)) * shield);
        return Math.Max(0, shield);
    }

    /// <summary>Lets the statuses add what a ward's attack shall do to each target it hits. Those that count no turns are used up.</summary>
    public void ProcessAttackPreparation(Entity attacker, ScrollSO? currentScroll, List<Action<Entity>> onHitActions)
    {
        var statuses = Snapshot();
        foreach (var status in statuses)
        {
            if (status is not IOnAttackPreparer preparer || !preparer.PrepareOnHit(attacker, currentScroll, onHitActions)) continue;
            if (status.IsDisplayTurn) status.PlayEffect();
            else UseUp(status);
        }
        GiveBack(statuses);
    }
}
