namespace Game;

/// <summary>Gives Counter at each tick.</summary>
public sealed class BuffCounterOnTurnStart : StatusBase
{
    public int CounterAmount { get; set; } = 3;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void StatusEffect() => throw new NotImplementedException();
}
