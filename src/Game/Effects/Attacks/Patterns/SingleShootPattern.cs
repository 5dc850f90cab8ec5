/*
 * Sends one projectile at the target that the effect picks, then waits frame by frame until the
 * effect reports IsExcutedAction; without a living target it ends at once with a warning.
 */
namespace Game;

/// <summary>One projectile.</summary>
public class SingleShootPattern : IShootPattern
{
    public virtual Steps Execute(Player owner, AttackEffect effect) => SingleShoot(owner, effect);

    protected static Steps SingleShoot(Player owner, AttackEffect effect)
    {
        effect.ResetAction();
        if (effect.GetTarget(owner.BaseStageManager?.AliveEnemies ?? []) is not { IsDead: false } target)
        {
            Log.Warning("target is null or dead. Skipping attack.");
            yield break;
        }
        owner.DeckShoot(effect, target, effect.PassThroughStrategy);
        while (!effect.IsExcutedAction) yield return Wait.Frame;
    }
}
