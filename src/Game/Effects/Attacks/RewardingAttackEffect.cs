namespace Game;

/// <summary>An attack of a single blow, which gives its user something for the HP it takes.</summary>
public abstract class RewardingAttackEffect : AttackEffect
{
    public override void OnHit(Player user, Entity target, int damage) => Strike(user, target, damage, fold: 1);
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => Strike(enemy, target, damage, fold);

    protected abstract void Reward(Entity user, Entity target, int hpDamage, float fold);

    private void Strike(Entity user, Entity target, int damage, float fold)
    {
        HitPattern.OnPlayHitSound?.Invoke();
        var hpDamage = user.Attack(target, damage).hpDamage;
        if (hpDamage > 0) Reward(user, target, hpDamage, fold);
        GiveBuffs(user, target, fold);
        HitPattern.Complete();
    }
}
