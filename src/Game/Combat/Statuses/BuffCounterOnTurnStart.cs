namespace Game;

/// <summary>Gives Counter at each tick.</summary>
public sealed class BuffCounterOnTurnStart : StatusBase
{
    public int CounterAmount { get; set; } = 3;

    /// <param name="extraData">The Counter of each tick; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int counter) CounterAmount = counter;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        if (extraData is int counter) CounterAmount += counter;
    }

    public override void StatusEffect() => Owner.AddCounterNextFrame(CounterAmount);
}
