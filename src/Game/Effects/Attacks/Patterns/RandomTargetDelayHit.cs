namespace Game;

/// <summary>Hits whom the attack has reached, then others at random until there were enough. What is attached goes to each of them.</summary>
public sealed class RandomTargetDelayHit : HitPattern
{
    public override void Hit(WardUse use, AttackEffect attack, Entity target)
    {
        var (user, damage) = (use.User, attack.Damage);
        Run(user, HitSome());

        Steps HitSome()
        {
            user.Start(SequenceHit(user, target, damage, attack.HitsOn(use, target), _ => OnPlayHitSound?.Invoke()));
            yield return Wait.Seconds(0.15f);

            List<Routine> sequences = [];
            for (var i = 1; i < attack.StrikeCount; i++)
            {
                if (RandomSelector.SelectTarget(use.Rivals) is not { } next) continue;
                sequences.Add(user.Start(SequenceHit(user, next, damage, attack.HitsOn(use, next), _ =>
                {
                    OnPlayHitSound?.Invoke();
                    OnPlayExtraHitFX?.Invoke(next);
                })));
                attack.GiveBuffs(use, next);
                yield return Wait.Seconds(0.15f);
            }
            while (sequences.Exists(s => s.IsRunning)) yield return Wait.Frame;
        }
    }
}
