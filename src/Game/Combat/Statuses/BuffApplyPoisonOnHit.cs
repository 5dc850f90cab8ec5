namespace Game;

/// <summary>Lets the bearer's ward attacks poison whom they hit.</summary>
public sealed class BuffApplyPoisonOnHit : SizedStatus, IOnAttackPreparer
{
    /// <summary>The poison of each hit.</summary>
    public int PoisonAmount { get => Size; set => Size = value; }

    public bool PrepareOnHit(Entity attacker, ScrollSO? currentScroll, List<Action<Entity>> onHitActions)
    {
        var poison = attacker is Player player ? player.RelicMgr.ModifyDebuffValue(eDebuffType.Poison, PoisonAmount) : PoisonAmount;
        onHitActions.Add(target =>
        {
            if (!target.IsDead) target.ApplyPoisonDamage(poison);
        });
        return true;
    }
}
