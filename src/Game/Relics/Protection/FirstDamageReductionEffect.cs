namespace Game;

/// <summary>The first hit of a battle is weaker.</summary>
public sealed class FirstDamageReductionEffect : BaseRelicEffect, IFinalDamageReducer
{
    public int reductionAmount { get; init; }

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        SetAvailable(true);
    }

    public int ReduceFinalDamage(int damage)
    {
        if (!IsAvailable) return damage;
        SetAvailable(false);
        PlayRelicIconEffect();
        return Math.Max(0, damage - reductionAmount);
    }
}
