namespace Game;

/// <summary>Gives shield at each tick.</summary>
public sealed class BuffShieldOnTurnStart : StatusBase
{
    public int ShieldAmount { get; set; }

    /// <param name="extraData">The shield of each tick.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int shield) ShieldAmount = shield;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        if (extraData is int shield) ShieldAmount += shield;
    }

    public override void StatusEffect()
    {
        Owner.AddShield(ShieldAmount);
        PlayEffect();
    }
}
