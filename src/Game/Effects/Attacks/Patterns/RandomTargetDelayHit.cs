/*
 * Starts a SequenceHit on the target that was reached, then one on each random pick from the
 * rivals, 0.15 seconds apart, all within one Run.
 */
namespace Game;

/// <summary>Hits whom the attack has reached, then others at random until there were enough. What is attached goes to each of them.</summary>
public sealed class RandomTargetDelayHit : HitPattern
{
    public override void Hit(WardUse use, AttackEffect attack, Entity target)
    {
        var (user, damage, blow) = (use.User, attack.Damage, attack.Blow);
        Run(user, HitSome());

        Steps HitSome()
        {
            user.Start(SequenceHit(user, target, damage, blow, attack.HitsOn(use, target), _ => OnPlayHitSound?.Invoke()));
            yield return Wait.Seconds(0.15f);

            List<Routine> sequences = [];
            // Counts from 1 because the reached target was the first strike: a StrikeCount of 3
            // adds two picks. Nothing here keeps out an enemy that was already hit.
            for (var i = 1; i < attack.StrikeCount; i++)
            {
                if (RandomSelector.SelectTarget(use.Rivals) is not { } next) continue;
                sequences.Add(user.Start(SequenceHit(user, next, damage, blow, attack.HitsOn(use, next), _ =>
                {
                    OnPlayHitSound?.Invoke();
                    OnPlayExtraHitFX?.Invoke(next);
                })));
                // Called once for each pick, however many hits its sequence lands.
                attack.GiveBuffs(use, next);
                yield return Wait.Seconds(0.15f);
            }
            while (sequences.Exists(s => s.IsRunning)) yield return Wait.Frame;
        }
    }
}
