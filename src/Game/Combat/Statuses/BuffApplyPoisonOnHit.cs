namespace Game;

/// <summary>Lets the bearer's ward attacks poison whom they hit.</summary>
public sealed class BuffApplyPoisonOnHit : StatusBase, IOnAttackPreparer
{
    public int PoisonAmount { get; set; } = 1;

    protected override object[] Numbers => [GetDisplayValue(), PoisonAmount];

    /// <param name="extraData">The poison of each hit; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int poison) PoisonAmount = poison;
    }

    public bool PrepareOnHit(Entity attacker, ScrollSO? currentScroll, List<Action<Entity>> onHitActions)
    {
        var poison = PoisonAmount;
        onHitActions.Add(target =>
        {
            if (!target.IsDead) target.ApplyPoisonDamage(poison);
        });
        return true;
    }
}
