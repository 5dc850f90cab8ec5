namespace Game;

/// <summary>Works while the player's HP are low.</summary>
public abstract class BaseDynamicEffectOnLowHealth : BaseRelicEffect
{
    /// <summary>The share of the HP at which the effect begins.</summary>
    public float healthThreshold { get; init; } = 0.5f;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();

    public abstract void ApplyEffect();
    public abstract void RemoveEffect();
}
