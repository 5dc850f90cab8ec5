namespace Game;

/// <summary>What became of one attack: what was kept from the target's HP, and what its HP took.</summary>
public readonly record struct DamageInfo(int blockedDamage, int hpDamage)
{
    public int totalDamage => blockedDamage + hpDamage;
}
