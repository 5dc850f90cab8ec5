namespace Game;

/// <summary>Hurts the bearer whenever the player loses HP.</summary>
public sealed class DebuffDamageOnPlayerHpLoss : StatusBase
{
    private Player? targetPlayer;
    private bool isStriking;

    public int damageAmount { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), damageAmount];

    /// <param name="extraData">The damage for each loss.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int damage) damageAmount = damage;
        targetPlayer = owner.BattleSystem?.Player;
        targetPlayer.Alive()?.OnHpLossToAnswer += HandlePlayerHpDamaged;
    }

    public override void OnRemove() => targetPlayer.Alive()?.OnHpLossToAnswer -= HandlePlayerHpDamaged;

    /// <summary>When the player bears it, its own damage is no new reason for it.</summary>
    private void HandlePlayerHpDamaged(int lost)
    {
        if (lost <= 0 || isStriking) return;
        isStriking = true;
        Owner.TakeDamage(damageAmount, targetPlayer);
        isStriking = false;
    }
}
