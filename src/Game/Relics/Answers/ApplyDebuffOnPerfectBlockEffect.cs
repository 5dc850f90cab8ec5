namespace Game;

/// <summary>Whoever strikes the player and costs it no HP bears a debuff for some turns. Further such hits do not make them more.</summary>
public sealed class ApplyDebuffOnPerfectBlockEffect : BaseRelicEffect
{
    public eDebuffType debuffToApply { get; init; } = eDebuffType.Chills;
    public int debuffAmount { get; init; } = 1;

    protected override void Join(Player player) => player.OnBlowToAnswer += OnPlayerDamaged;

    protected override void Leave(Player player) => player.OnBlowToAnswer -= OnPlayerDamaged;

    private void OnPlayerDamaged(Entity attacker)
    {
        var missing = debuffAmount - attacker.StatusMgr.GetDebuffValue(debuffToApply);
        if (player!.LastHpDamageTaken <= 0 && missing > 0 && attacker.StatusMgr.AddBuff(debuffToApply, missing, player) is not null) PlayRelicIconEffect();
    }
}
