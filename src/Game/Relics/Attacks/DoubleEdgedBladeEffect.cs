namespace Game;

/// <summary>Every attack is critical, and hurts the player too.</summary>
public sealed class DoubleEdgedBladeEffect : BaseStartBattleEffect
{
    public int selfDamageAmount { get; init; }

    protected override void Join(Player player) => player.OnAttackEntityHandler += OnPlayerAttack;

    protected override void Leave(Player player) => player.OnAttackEntityHandler -= OnPlayerAttack;

    /// <summary>The status sees whose it is, and stays for the battle.</summary>
    public override void ApplyEffect() => player!.StatusMgr.AddBuff(eBuffType.GuaranteedCritical, 1, player);

    /// <summary>Whoever has lost the status no longer pays for it.</summary>
    private void OnPlayerAttack()
    {
        if (!player!.CanAct || !player.StatusMgr.HasBuffType(eBuffType.GuaranteedCritical)) return;
        player.TakeDamage(selfDamageAmount, player);
        PlayRelicIconEffect();
    }
}
