namespace Game;

/// <summary>Every damage that reaches the player's shield or HP is smaller.</summary>
public sealed class IncomingDamageReduceEffect : BaseRelicEffect, IFlatDamageReducer
{
    public int reduceAmount { get; init; }

    public int ReduceFlatDamage(int damage)
    {
        PlayRelicIconEffect();
        return Math.Max(0, damage - reduceAmount);
    }
}
