namespace Game;

/// <summary>Every so many shots, a status.</summary>
public sealed class GrantBuffOnNthShotEffect : BaseRelicEffect
{
    public int targetShot { get; init; }
    public eBuffType buffTypeToGrant { get; init; }
    public int buffAmount { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
}
