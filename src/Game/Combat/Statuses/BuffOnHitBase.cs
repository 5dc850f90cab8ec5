namespace Game;

/// <summary>A status that answers every hit its bearer survives.</summary>
public abstract class BuffOnHitBase : StatusBase
{
    public int EffectAmount { get; protected set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
    protected abstract void OnHitEffect(Entity? attacker);
}
