namespace Game;

/// <summary>Lets basic wards hit the bearer harder.</summary>
public sealed class DebuffBasicDamageUp : SizedStatus
{
    /// <summary>The damage added to each hit.</summary>
    public int BonusDamage { get => Size; set => Size = value; }

    public override int ModifyTakeDamage(int damage, Entity? attacker) => IsBasicWardRunning ? damage + BonusDamage : damage;
}
