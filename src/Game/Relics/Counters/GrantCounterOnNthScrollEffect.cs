namespace Game;

/// <summary>Every so many used wards, the player is ready to strike back.</summary>
public sealed class GrantCounterOnNthScrollEffect : BaseRelicEffect
{
    public int targetCount { get; init; }
    public int buffAmount { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
}
