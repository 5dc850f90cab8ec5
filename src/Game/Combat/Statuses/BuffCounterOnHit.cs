namespace Game;

/// <summary>Gives Counter for every hit its bearer survives, once the bearer has struck back for that hit.</summary>
public sealed class BuffCounterOnHit : BuffOnHitBase
{
    protected override void OnHitEffect(Entity? attacker)
    {
        Owner.Start(AddCounter());

        Steps AddCounter()
        {
            yield return Wait.Frame;
            while (Owner.isCounterAttack) yield return Wait.Frame;
            if (!Owner.IsDead) Owner.StatusMgr.AddBuff(eBuffType.Counter, EffectAmount);
        }
    }
}
