namespace Game;

// Every hit, tick, shield and heal passes through here.
public abstract partial class Entity
{
    public virtual DamageInfo Attack(Entity target, int damage) => throw new NotImplementedException();
    public int ComputeAttackDamage(Entity target, int damage) => throw new NotImplementedException();

    /// <summary>Deals exactly this damage.</summary>
    public DamageInfo FixedAttack(Entity target, int damage) => throw new NotImplementedException();

    /// <summary>An incoming hit; gives back the HP damage.</summary>
    public virtual int TakeDamage(int damage, Entity? attacker) => throw new NotImplementedException();

    /// <summary>The HP damage that a hit would do now.</summary>
    public int CalculateExpectedHpDamage(int damage) => throw new NotImplementedException();

    /// <summary>Damage by a status: straight to the HP.</summary>
    public int DebuffTakeDamage(int damage) => throw new NotImplementedException();

    /// <summary>Lets the shield take what it can; gives back the rest.</summary>
    public virtual int DamageShield(int damage) => throw new NotImplementedException();
    public virtual void ConsumeHP(int damage, Entity? attacker) => throw new NotImplementedException();

    /// <summary>Lowers HP without any sign of a hit, and without death.</summary>
    public void ReduceHp(int damage) => throw new NotImplementedException();

    public virtual void AddShield(int shield) => throw new NotImplementedException();
    public int ComputeShield(int shield) => throw new NotImplementedException();
    public void DeleteShield() => throw new NotImplementedException();
    public virtual void AddPower(int power) => throw new NotImplementedException();
    public virtual void Heal(Entity target, int amount) => throw new NotImplementedException();

    /// <summary>Outgoing damage after what the combatant owns.</summary>
    public virtual int GetModifiedDamage(int baseDamage) => baseDamage;

    /// <summary>Incoming damage after what the combatant owns; only enemies with a damage rule of their own ask.</summary>
    public virtual int GetModifiedTakeDamage(int damage) => damage;

    public void AddCriticalChance(float percent) => throw new NotImplementedException();
    public void ForceNextCritical() => throw new NotImplementedException();

    /// <summary>Whether the next ward attack is critical for certain; uses nothing up.</summary>
    public bool ConsumeForceCritical() => throw new NotImplementedException();

    public void ApplyPoisonDamage(int stackCount) => throw new NotImplementedException();
    public void ApplyBreakDebuff(int stackCount) => throw new NotImplementedException();
    public void DoublePoisonDamage(Entity target) => throw new NotImplementedException();

    /// <summary>Gives Chills that leave <paramref name="ratio"/> of this combatant's outgoing damage.</summary>
    public void ApplyDamageReduction(int stackCount, float ratio, Entity source) => throw new NotImplementedException();

    /// <summary>Uses up one charge of what lasts for some shots.</summary>
    public void ConsumeShotRelatedBuffs() => throw new NotImplementedException();

    public bool IsFullHealth => throw new NotImplementedException();

    protected void OnDamageEvent() => OnDamaged?.Invoke(LastAttacker);
    protected virtual Steps Death() => throw new NotImplementedException();
}
