namespace Game;

/// <summary>Gives Counter for every hit its bearer survives.</summary>
public sealed class BuffCounterOnHit : BuffOnHitBase
{
    protected override void OnHitEffect(Entity? attacker) => throw new NotImplementedException();
}
