namespace Game;

/// <summary>Lets basic wards give Break to the bearer.</summary>
public sealed class BuffGrantBreakOnBasicAttack : StatusBase
{
    public int BreakStack { get; set; } = 1;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override int ModifyTakeDamage(int damage, Entity? attacker) => throw new NotImplementedException();
}
