namespace Game;

/// <summary>Gives Counter for every hit its bearer survives, once the bearer has struck back for that hit.</summary>
public sealed class BuffCounterOnHit : BuffOnHitBase
{
    protected override void OnHitEffect(Entity? attacker)
    {
        Owner.Act(AddCounter());

        Steps AddCounter()
        {
            yield return Wait.Frame;
            while (Owner.isCounterAttack) yield return Wait.Frame;
            Owner.StatusMgr.AddBuff(eBuffType.Counter, EffectAmount);
        }
    }
}
