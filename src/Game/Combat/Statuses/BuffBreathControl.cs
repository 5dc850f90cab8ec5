namespace Game;

/// <summary>Gives shield for every attack of its bearer.</summary>
public sealed class BuffBreathControl : SizedStatus
{
    /// <summary>The shield for each attack.</summary>
    public int ShieldAmount { get => Size; set => Size = value; }

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        owner.OnAttackEntityHandler += HandleAttack;
    }

    public override void OnRemove() => Owner.OnAttackEntityHandler -= HandleAttack;

    private void HandleAttack()
    {
        if (!Owner.IsDead) Owner.AddShield(ShieldAmount);
    }
}
