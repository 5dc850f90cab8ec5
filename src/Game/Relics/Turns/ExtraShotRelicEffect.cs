namespace Game;

/// <summary>Every so many turns, another shot.</summary>
public sealed class ExtraShotRelicEffect : BaseRelicEffect, IPostTurnStartHandler
{
    public int turnInterval { get; init; } = 3;
    public int extraShotAmount { get; init; } = 1;

    /// <summary>The shots that this turn gets.</summary>
    public int ExtraShotAmount => throw new NotImplementedException();

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public bool OnPostTurnStart() => throw new NotImplementedException();
}
