namespace Game;

/// <summary>Every so many used wards, an attack that goes through its target.</summary>
public sealed class GrantPierceOnNthScrollEffect : BaseRelicEffect
{
    public int targetCount { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
}
