namespace Game;

/// <summary>Gives shield for every hit its bearer survives.</summary>
public sealed class BuffShieldOnHit : BuffOnHitBase
{
    protected override void OnHitEffect(Entity? attacker)
    {
        Owner.AddShield(EffectAmount);
        Log.Info($"[BuffShieldOnHit] 피격! 보호 {EffectAmount} 획득");
    }
}
