namespace Game;

/// <summary>Several effects in one relic.</summary>
public sealed class CompoundRelicEffect : BaseRelicEffect, IPostTurnStartHandler
{
    public List<BaseRelicEffect> subEffects { get; init; } = [];

    public override int DisplayCount => throw new NotImplementedException();

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Trigger(RelicEffectTrigger trigger, Enemy enemy, EnemySO enemySO) => throw new NotImplementedException();
    public override void Trigger(RelicEffectTrigger trigger, Entity? target) => throw new NotImplementedException();
    public override void Cleanup() => throw new NotImplementedException();
    public override void LinkUI(RelicItem relicItem) => throw new NotImplementedException();
    public bool OnPostTurnStart() => throw new NotImplementedException();
}
