namespace Game;

/// <summary>Whoever strikes the player and costs it no HP gets a debuff.</summary>
public sealed class ApplyDebuffOnPerfectBlockEffect : BaseRelicEffect
{
    public eDebuffType debuffToApply { get; init; } = eDebuffType.Chills;
    public int debuffAmount { get; init; } = 1;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.OnBlowToAnswer += OnPlayerDamaged;
    }

    public override void Cleanup() => player?.OnBlowToAnswer -= OnPlayerDamaged;

    private void OnPlayerDamaged(Entity attacker)
    {
        if (player!.LastHpDamageTaken <= 0 && attacker.StatusMgr.AddBuff(debuffToApply, debuffAmount, player) is not null) PlayRelicIconEffect();
    }
}
