namespace Game;

/// <summary>One projectile.</summary>
public class SingleShootPattern : IShootPattern
{
    public virtual Steps Execute(Player owner, AttackEffect effect, int shotCount) =>
        SingleShoot(owner, effect, effect.PassThroughStrategy);

    protected static Steps SingleShoot(Player owner, AttackEffect effect, IPassThroughPattern passThrough)
    {
        effect.ResetAction();
        if (effect.GetTarget(owner.BaseStageManager?.AliveEnemies ?? []) is not { IsDead: false } target)
        {
            Log.Warning("target is null or dead. Skipping attack.");
            yield break;
        }
        owner.DeckShoot(effect, target, passThrough);
        while (!effect.IsExcutedAction) yield return Wait.Frame;
    }
}
