namespace Game;

/// <summary>The first hit of a battle is weaker.</summary>
public sealed class FirstDamageReductionEffect : BaseRelicEffect, IFinalDamageReducer
{
    public int reductionAmount { get; init; }

    public int ReduceFinalDamage(int damage)
    {
        if (!IsAvailable) return damage;
        SetAvailable(false);
        PlayRelicIconEffect();
        return Math.Max(0, damage - reductionAmount);
    }

    protected override void Join(Player player) => SetAvailable(true);
}
