namespace Game;

/// <summary>Lets the next attack wards pass through one enemy.</summary>
public sealed class BuffPierce : StatusBase, IPreAttackModifier
{
    public void ModifyAttack(AttackEffect attackEffect, ScrollSO scrollSO) => throw new NotImplementedException();
}
