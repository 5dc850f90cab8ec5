namespace Game;

/// <summary>Lets basic wards give Break to the bearer.</summary>
public sealed class BuffGrantBreakOnBasicAttack : SizedStatus
{
    public BuffGrantBreakOnBasicAttack() => BreakStack = 1;

    /// <summary>The Break of each hit.</summary>
    public int BreakStack { get => Size; set => Size = value; }

    public override int ModifyTakeDamage(int damage, Entity? attacker)
    {
        if (IsBasicWardRunning) Owner.ApplyBreakDebuff(BreakStack);
        return damage;
    }
}
