namespace Game;

/// <summary>Makes the bearer's next attack wards critical.</summary>
public sealed class BuffGuaranteedCritical : StatusBase
{
    private bool isPermanentFromRelic;

    /// <summary>A relic of the player's keeps it from running out: one always, another one while few HP are left.</summary>
    public bool IsEffectivelyPermanent => Owner is Player player
        && (isPermanentFromRelic || CriticalOnLowHealthEffect.HoldsCharges(player) && player.RelicMgr.HasRelic<CriticalOnLowHealthEffect>());

    public override bool ShowIconOnly => IsEffectivelyPermanent || base.ShowIconOnly;

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        isPermanentFromRelic = owner is Player player && player.RelicMgr.HasRelic<DoubleEdgedBladeEffect>();
    }

    public override bool TurnDown() => !IsEffectivelyPermanent && base.TurnDown();

    public override int ModifyDamage(int damage, Entity? target)
    {
        if (!target.Exists || target == Owner) return damage;
        Owner.ForceNextCritical();
        PlayEffect();
        return damage;
    }
}
