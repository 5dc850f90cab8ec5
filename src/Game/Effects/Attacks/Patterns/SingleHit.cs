/*
 * Runs one SequenceHit on the target; each hit that is not dodged sounds, and the extra effect
 * begins with the second.
 */
namespace Game;

/// <summary>Hits whom the attack has reached.</summary>
public sealed class SingleHit : HitPattern
{
    public override void Hit(WardUse use, AttackEffect attack, Entity target)
    {
        Run(use.User, SequenceHit(use.User, target, attack.Damage, attack.Blow, attack.HitsOn(use, target), index =>
        {
            if (index > 0) OnPlayExtraHitFX?.Invoke(target);
            OnPlayHitSound?.Invoke();
        }));
    }
}
