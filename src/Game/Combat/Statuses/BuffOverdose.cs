namespace Game;

/// <summary>Turns the bearer's HP into power, tick by tick.</summary>
public sealed class BuffOverdose : StatusBase
{
    public int ConsumeHpAmount { get; set; }
    public int PowerGainAmount { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), ConsumeHpAmount, PowerGainAmount];

    public override bool Accepts(object? extraData) => extraData is (int, int) || PowerGainAmount > 0 && base.Accepts(extraData);

    /// <param name="extraData">Two numbers: the HP lost and the power gained each tick.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is (int hp, int power)) (ConsumeHpAmount, PowerGainAmount) = (hp, power);
    }

    public override void StatusEffect()
    {
        Owner.SelfConsumeHP(ConsumeHpAmount);
        if (!Owner.CanAct) return;
        Owner.AddPower(PowerGainAmount);
        PlayEffect();
    }
}
