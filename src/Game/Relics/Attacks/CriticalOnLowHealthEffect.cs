namespace Game;

/// <summary>The next attack is critical when the player's HP are low, and every one when very few are left.</summary>
public sealed class CriticalOnLowHealthEffect : BaseDynamicEffectOnLowHealth, IChecked
{
    /// <summary>The status to which the relic has added a charge.</summary>
    private StatusBase? charged;

    public eBuffType buffTypeToGrant { get; init; } = eBuffType.GuaranteedCritical;

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) => IChecked.WrongStatus(catalogue, eEntityControlType.Player, buffTypeToGrant);

    public override void ApplyEffect() => charged = player!.StatusMgr.AddBuff(buffTypeToGrant, 1, player);
    public override void RemoveEffect() => player!.StatusMgr.TakeBack(charged);

    /// <summary>With so few HP a charge does not run out.</summary>
    public static bool HoldsCharges(Player player) => player.CurrentHp <= player.MaxHp / 4f;

    protected override void Join(Player player)
    {
        base.Join(player);
        player.OnDamagedHP += Recharge;
    }

    protected override void Leave(Player player)
    {
        base.Leave(player);
        player.OnDamagedHP -= Recharge;
    }

    /// <summary>The first charge may be gone by then.</summary>
    private void Recharge(SaveStats hp)
    {
        if (player!.IsDead || !HoldsCharges(player) || player.StatusMgr.HasBuffType(buffTypeToGrant)) return;
        ApplyEffect();
        PlayRelicIconEffect();
    }
}
