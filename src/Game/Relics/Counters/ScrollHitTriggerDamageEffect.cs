namespace Game;

/// <summary>Every so many collected wards, damage to some enemy.</summary>
public sealed class ScrollHitTriggerDamageEffect : BaseRelicEffect
{
    public int hitThreshold { get; init; }
    public int damage { get; init; }
    public Template? hitEffect { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
}
