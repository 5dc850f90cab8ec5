namespace Game;

/// <summary>Lets the bearer's ward attacks poison whom they hit.</summary>
public sealed class BuffApplyPoisonOnHit : StatusBase, IOnAttackPreparer
{
    public int PoisonAmount { get; set; } = 1;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public bool PrepareOnHit(Entity attacker, ScrollSO? currentScroll, List<Action<Entity>> onHitActions) => throw new NotImplementedException();
}
