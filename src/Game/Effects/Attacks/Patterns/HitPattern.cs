namespace Game;

/// <summary>Makes the hits of an attack out of its arrival, and says when they are over.</summary>
public abstract class HitPattern
{
    private const float HitInterval = 0.1f;

    private int running;

    public Action? OnCompleteHit { get; set; }
    public Action<Entity>? OnPlayExtraHitFX { get; set; }
    public Action? OnPlayHitSound { get; set; }

    /// <summary>Hits are still to come.</summary>
    public bool IsHitting => running > 0;

    /// <summary>The attack has reached this target.</summary>
    public abstract void Hit(WardUse use, AttackEffect attack, Entity target);

    /// <summary>The hits of one arrival have landed.</summary>
    internal void Complete()
    {
        if (!IsHitting) (OnPlayExtraHitFX, OnPlayHitSound) = (null, null);
        OnCompleteHit?.Invoke();
    }

    /// <summary>Runs the hits of one arrival, and reports their end.</summary>
    protected void Run(Entity performer, Steps hits)
    {
        running++;
        performer.Start(Steps());

        Steps Steps()
        {
            try
            {
                while (hits.MoveNext()) yield return hits.Current;
            }
            finally
            {
                running--;
                Complete();
            }
        }
    }

    /// <summary>Hits one target several times, a tenth of a second apart, as long as both live.</summary>
    protected static Steps SequenceHit(Entity performer, Entity target, int damage, BlowKind blow, int hitCount, Action<int>? onHit)
    {
        for (var i = 0; i < hitCount && !target.IsDead && !performer.IsDead; i++)
        {
            var hpBefore = target.CurrentHp;
            var result = performer.Attack(target, damage, blow);
            if (!target.HasDodged) onHit?.Invoke(i);
            if (performer.IsPlayer) Celebrate(result.blockedDamage + result.hpDamage, hpBefore);
            yield return Wait.Seconds(HitInterval);
        }
    }

    private static void Celebrate(int damage, int hpBefore)
    {
        if (damage >= 30) AchievementManager.Unlock(eAchievement.Battle_Damage_1);
        else if (damage == 1) AchievementManager.Unlock(eAchievement.Battle_Damage_7);
        if (damage == hpBefore) AchievementManager.Unlock(eAchievement.Battle_Damage_8);
    }
}
