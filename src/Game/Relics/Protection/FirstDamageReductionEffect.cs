namespace Game;

/// <summary>The first hit of a battle is weaker. What the player does to itself is none.</summary>
public sealed class FirstDamageReductionEffect : BaseRelicEffect, IFinalDamageReducer
{
    public int reductionAmount { get; init; }

    public int ReduceFinalDamage(int damage)
    {
        if (!IsAvailable || player!.LastAttacker == player) return damage;
        SetAvailable(false);
        PlayRelicIconEffect();
        return Math.Max(0, damage - reductionAmount);
    }

    protected override void Join(Player player) => SetAvailable(true);
}
