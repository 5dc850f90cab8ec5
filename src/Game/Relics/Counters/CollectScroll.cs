namespace Game;

/// <summary>Every so many wards in one shot, another bounce for the rest of the turn.</summary>
public sealed class CollectScroll : BaseRelicEffect
{
    public int conditionCount { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
}
