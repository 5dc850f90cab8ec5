namespace Game;

/// <summary>Gives Counter at each tick.</summary>
public sealed class BuffCounterOnTurnStart : SizedStatus
{
    public BuffCounterOnTurnStart() => CounterAmount = 3;

    /// <summary>The Counter of each tick.</summary>
    public int CounterAmount { get => Size; set => Size = value; }

    public override void StatusEffect() => Owner.AddCounterNextFrame(CounterAmount);
}
