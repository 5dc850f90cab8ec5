/*
 * Listens to the owner's OnDamaged from OnInitApply until OnRemove and hands each hit to the
 * subclass's OnHitEffect, then calls PlayEffect.
 */
namespace Game;

/// <summary>A status that answers every hit its bearer survives.</summary>
public abstract class BuffOnHitBase : StatusBase
{
    /// <summary>
    /// The sum of the applied values, as OnApply adds to it: 3 and then 2 more give 5.
    /// </summary>
    public int EffectAmount { get; private set; }

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        EffectAmount = value;
        owner.OnDamaged += OnOwnerDamaged;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        EffectAmount += value;
    }

    public override void OnRemove() => Owner.OnDamaged -= OnOwnerDamaged;

    protected abstract void OnHitEffect(Entity? attacker);

    private void OnOwnerDamaged(Entity? attacker)
    {
        if (Owner.IsDead) return;
        OnHitEffect(attacker);
        PlayEffect();
    }
}
