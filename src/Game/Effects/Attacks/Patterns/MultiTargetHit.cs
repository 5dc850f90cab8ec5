namespace Game;

/// <summary>Hits one after another of a list.</summary>
public sealed class MultiTargetHit : HitPattern
{
    public override void Hit(Entity performer, List<Enemy> targets, int damage, int hitCount)
    {
        Run(performer, HitAll());

        Steps HitAll()
        {
            List<Routine> sequences = [];
            foreach (var target in targets.ToArray())
            {
                OnPlayHitSound?.Invoke();
                sequences.Add(performer.Start(SequenceHit(performer, target, damage, hitCount, _ => OnPlayExtraHitFX?.Invoke(target))));
                yield return Wait.Seconds(0.15f);
            }
            while (sequences.Exists(s => s.IsRunning)) yield return Wait.Frame;
        }
    }
}
