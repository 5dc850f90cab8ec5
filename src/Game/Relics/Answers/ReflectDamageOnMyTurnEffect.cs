namespace Game;

/// <summary>HP that the player loses in its own turn, some enemy loses too.</summary>
public sealed class ReflectDamageOnMyTurnEffect : BaseRelicEffect
{
    /// <summary>How long the turn waits for the blow.</summary>
    private const float BlowTime = 1;

    protected override void Join(Player player) => player.OnHpLossToAnswer += OnPlayerHpDamaged;

    protected override void Leave(Player player) => player.OnHpLossToAnswer -= OnPlayerHpDamaged;

    private void OnPlayerHpDamaged(int lost)
    {
        if (!player!.IsOwnTurn || player.BattleSystem!.AliveEnemies is not { Count: > 0 } enemies) return;
        player.PerformReflectOrCounterDamage(Rng.Pick(enemies), lost);
        player.ActionTimeerAdd(BlowTime);
        PlayRelicIconEffect();
    }
}
