namespace Game;

/// <summary>A status that changes a ward attack before it is shot.</summary>
public interface IPreAttackModifier
{
    void ModifyAttack(AttackEffect attackEffect, ScrollSO scrollSO);
}
