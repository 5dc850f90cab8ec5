namespace Game;

/// <summary>HP that the player loses in its own turn make some enemy vulnerable.</summary>
public sealed class ApplyVulnerableOnDamagedEffect : BaseRelicEffect
{
    public int debuffAmount { get; init; }

    protected override void Join(Player player) => player.OnHpLossToAnswer += OnPlayerHpDamaged;

    protected override void Leave(Player player) => player.OnHpLossToAnswer -= OnPlayerHpDamaged;

    private void OnPlayerHpDamaged(int lost)
    {
        if (!player!.IsOwnTurn || player.BattleSystem!.AliveEnemies is not { Count: > 0 } enemies) return;
        if (Rng.Pick(enemies).StatusMgr.AddBuff(eDebuffType.Vulnerable, debuffAmount) is not null) PlayRelicIconEffect();
    }
}
