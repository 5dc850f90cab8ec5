namespace Game;

/// <summary>Lets basic wards give Break to the bearer.</summary>
public sealed class BuffGrantBreakOnBasicAttack : StatusBase
{
    public int BreakStack { get; set; } = 1;

    /// <param name="extraData">The Break of each hit; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int stack) BreakStack = stack;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        if (extraData is int stack) BreakStack += stack;
    }

    public override int ModifyTakeDamage(int damage, Entity? attacker)
    {
        if (IsBasicWardRunning) Owner.ApplyBreakDebuff(BreakStack);
        return damage;
    }
}
