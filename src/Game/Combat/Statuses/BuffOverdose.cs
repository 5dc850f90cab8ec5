namespace Game;

/// <summary>Turns the bearer's HP into power, tick by tick.</summary>
public sealed class BuffOverdose : StatusBase
{
    public int ConsumeHpAmount { get; set; }
    public int PowerGainAmount { get; set; }

    /// <param name="extraData">Two numbers: the HP lost and the power gained each tick.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void StatusEffect() => throw new NotImplementedException();
}
