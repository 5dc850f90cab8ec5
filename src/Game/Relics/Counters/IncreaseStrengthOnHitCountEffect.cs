namespace Game;

/// <summary>Every so many wards in one shot, power.</summary>
public sealed class IncreaseStrengthOnHitCountEffect : BaseRelicEffect
{
    public int conditionCount { get; init; }
    public int strengthAmount { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
}
