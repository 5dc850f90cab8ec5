namespace Game;

/// <summary>Gives shield for every attack of its bearer.</summary>
public sealed class BuffBreathControl : StatusBase
{
    public int ShieldAmount { get; set; }

    /// <param name="extraData">The shield for each attack.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int shield) ShieldAmount = shield;
        owner.OnAttackEntityHandler += HandleAttack;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        if (extraData is int shield) ShieldAmount += shield;
    }

    public override void OnRemove() => Owner.OnAttackEntityHandler -= HandleAttack;

    private void HandleAttack()
    {
        if (!Owner.IsDead) Owner.AddShield(ShieldAmount);
    }
}
