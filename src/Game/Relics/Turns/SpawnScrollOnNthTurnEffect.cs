namespace Game;

/// <summary>Every so many turns, wards that were not in the satchel.</summary>
public sealed class SpawnScrollOnNthTurnEffect : BaseRelicEffect, IPostTurnStartHandler
{
    public int turnInterval { get; init; }
    public int spawnCount { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public bool OnPostTurnStart() => throw new NotImplementedException();
}
