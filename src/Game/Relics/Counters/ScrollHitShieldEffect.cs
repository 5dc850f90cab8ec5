namespace Game;

/// <summary>Every so many collected wards, shield.</summary>
public sealed class ScrollHitShieldEffect : BaseRelicEffect
{
    public int hitThreshold { get; init; } = 5;
    public int shieldAmount { get; init; } = 6;

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
}
