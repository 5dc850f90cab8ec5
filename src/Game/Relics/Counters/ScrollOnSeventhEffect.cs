namespace Game;

/// <summary>Every so many shots, more wards on the field.</summary>
public sealed class ScrollOnSeventhEffect : BaseRelicEffect
{
    public int scrollSpawnCount { get; init; }
    public int shotInterval { get; init; }

    public override int DisplayCount => throw new NotImplementedException();
    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil) => throw new NotImplementedException();
    public override void Trigger(RelicEffectTrigger trigger, Entity? target) => throw new NotImplementedException();
}
