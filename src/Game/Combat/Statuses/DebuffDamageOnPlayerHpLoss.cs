/*
 * Joins the player's HP-loss event when applied and answers each positive loss by dealing
 * damageAmount to the bearer, until removal leaves the event.
 */
namespace Game;

/// <summary>Hurts the bearer whenever the player loses HP.</summary>
public sealed class DebuffDamageOnPlayerHpLoss : SizedStatus
{
    private Player? targetPlayer;

    /// <summary>The damage for each loss.</summary>
    public int damageAmount { get => Size; set => Size = value; }

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        // Kept so that OnRemove can leave the event of the very player joined here.
        targetPlayer = owner.BattleSystem?.Player;
        targetPlayer.Alive()?.OnHpLossToAnswer += HandlePlayerHpDamaged;
    }

    public override void OnRemove() => targetPlayer.Alive()?.OnHpLossToAnswer -= HandlePlayerHpDamaged;

    private void HandlePlayerHpDamaged(int lost)
    {
        if (lost <= 0 || Owner.IsDead || targetPlayer is not { Exists: true } player) return;
        LightStroke.Show(LightStroke.Blood, player.Middle, Owner.Middle);
        Owner.TakeDamage(damageAmount, player);
        // A dodged hit still shows the stroke, but not the status's own effect.
        if (!Owner.HasDodged) PlayEffect();
    }
}
