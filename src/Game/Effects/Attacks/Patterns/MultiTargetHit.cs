/*
 * Starts one SequenceHit for each rival, 0.15 seconds after the one before, so the sequences may
 * overlap. Run counts them all as one arrival, and HitAll ends only when no sequence is running,
 * so Complete comes after the last hit.
 */
namespace Game;

/// <summary>Hits everyone on the target's side, one after another.</summary>
public sealed class MultiTargetHit : HitPattern
{
    public override void Hit(WardUse use, AttackEffect attack, Entity target)
    {
        var (user, targets, damage, blow) = (use.User, use.Rivals, attack.Damage, attack.Blow);
        Run(user, HitAll());

        Steps HitAll()
        {
            List<Routine> sequences = [];
            foreach (var one in targets)
            {
                sequences.Add(user.Start(SequenceHit(user, one, damage, blow, attack.HitsOn(use, one), index =>
                {
                    if (index == 0) OnPlayHitSound?.Invoke();
                    OnPlayExtraHitFX?.Invoke(one);
                })));
                yield return Wait.Seconds(0.15f);
            }
            while (sequences.Exists(s => s.IsRunning)) yield return Wait.Frame;
        }
    }
}
