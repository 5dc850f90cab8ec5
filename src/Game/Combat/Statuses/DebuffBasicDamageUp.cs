namespace Game;

/// <summary>Lets basic wards hit the bearer harder.</summary>
public sealed class DebuffBasicDamageUp : StatusBase
{
    public int BonusDamage { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override int ModifyTakeDamage(int damage, Entity? attacker) => throw new NotImplementedException();
}
