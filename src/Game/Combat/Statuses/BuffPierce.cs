namespace Game;

/// <summary>Lets the next attack wards pass through one enemy.</summary>
public sealed class BuffPierce : StatusBase, IPreAttackModifier
{
    public void ModifyAttack(AttackEffect attackEffect, ScrollSO scrollSO)
    {
        if (IsExpired || !attackEffect.AllowPierceBuff || !scrollSO.IsAttack) return;
        attackEffect.SetPassThroughStrategy(new FixedCountPassThrough(Owner, 1));
        Owner.StatusMgr.OnEffectActive(eBuffType.Pierce);
    }
}
