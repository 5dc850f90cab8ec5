namespace Game;

/// <summary>Lets basic wards hit the bearer harder.</summary>
public sealed class DebuffBasicDamageUp : StatusBase
{
    public int BonusDamage { get; set; }

    /// <param name="extraData">The damage added to each hit.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int bonus) BonusDamage = bonus;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        if (extraData is int bonus) BonusDamage += bonus;
    }

    public override int ModifyTakeDamage(int damage, Entity? attacker) => IsBasicWardRunning ? damage + BonusDamage : damage;
}
