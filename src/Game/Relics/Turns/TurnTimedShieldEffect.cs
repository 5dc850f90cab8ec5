namespace Game;

/// <summary>Shield in one turn of the battle.</summary>
public sealed class TurnTimedShieldEffect : BaseRelicEffect, IPostTurnStartHandler
{
    public int targetTurn { get; init; }
    public int shieldAmount { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public bool OnPostTurnStart() => throw new NotImplementedException();
}
