namespace Game;

/// <summary>Whoever strikes the player and costs it no HP gets a debuff.</summary>
public sealed class ApplyDebuffOnPerfectBlockEffect : BaseRelicEffect
{
    public eDebuffType debuffToApply { get; init; } = eDebuffType.Chills;
    public int debuffAmount { get; init; } = 1;

    protected override void Join(Player player) => player.OnBlowToAnswer += OnPlayerDamaged;

    protected override void Leave(Player player) => player.OnBlowToAnswer -= OnPlayerDamaged;

    private void OnPlayerDamaged(Entity attacker)
    {
        if (player!.LastHpDamageTaken <= 0 && attacker.StatusMgr.AddBuff(debuffToApply, debuffAmount, player) is not null) PlayRelicIconEffect();
    }
}
