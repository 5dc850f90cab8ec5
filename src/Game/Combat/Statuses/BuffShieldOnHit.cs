namespace Game;

/// <summary>Gives shield for every hit its bearer survives.</summary>
public sealed class BuffShieldOnHit : BuffOnHitBase
{
    protected override void OnHitEffect(Entity? attacker) => throw new NotImplementedException();
}
