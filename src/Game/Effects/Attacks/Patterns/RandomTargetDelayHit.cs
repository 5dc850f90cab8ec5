namespace Game;

/// <summary>Hits whom the projectile hit, then others at random.</summary>
public sealed class RandomTargetDelayHit : HitPattern
{
    public override void Hit(Entity performer, Entity target, int targetCount, int damage, int hitCount, List<BuffEffect> buffs)
    {
        Run(performer, HitSome());

        Steps HitSome()
        {
            performer.Start(SequenceHit(performer, target, damage, hitCount, _ => OnPlayHitSound?.Invoke()));
            foreach (var buff in buffs) buff.Give(performer, target);
            yield return Wait.Seconds(0.15f);

            List<Routine> sequences = [];
            for (var i = 1; i < targetCount; i++)
            {
                if (Next() is not { } next) continue;
                sequences.Add(performer.Start(SequenceHit(performer, next, damage, hitCount, _ =>
                {
                    OnPlayHitSound?.Invoke();
                    OnPlayExtraHitFX?.Invoke(next);
                })));
                foreach (var buff in buffs) buff.Give(performer, next);
                yield return Wait.Seconds(0.15f);
            }
            while (sequences.Exists(s => s.IsRunning)) yield return Wait.Frame;
        }

        Entity? Next() => performer.IsPlayer ? RandomSelector.SelectTarget(performer.BaseStageManager?.AliveEnemies ?? []) : target;
    }
}
