namespace Game;

/// <summary>An attack of a single blow, which gives its user something for the HP it takes.</summary>
public abstract class RewardingAttackEffect : AttackEffect
{
    public override void OnHit(WardUse use, Entity target)
    {
        var hpDamage = use.User.Attack(target, Damage, Blow).hpDamage;
        if (!target.HasDodged) HitPattern.OnPlayHitSound?.Invoke();
        if (hpDamage > 0 && !use.User.IsDead) Reward(use, target, hpDamage);
        GiveBuffs(use, target);
        HitPattern.Complete();
    }

    protected abstract void Reward(WardUse use, Entity target, int hpDamage);
}
