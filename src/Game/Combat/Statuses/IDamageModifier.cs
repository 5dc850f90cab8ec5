namespace Game;

/// <summary>A status that changes what basic attack wards do.</summary>
public interface IDamageModifier
{
    int ModifyDamage(int currentDamage, ScrollSO scrollSO);
}
