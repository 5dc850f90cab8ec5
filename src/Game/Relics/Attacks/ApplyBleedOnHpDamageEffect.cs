namespace Game;

/// <summary>Whoever loses HP to an attack of the player's bleeds.</summary>
public sealed class ApplyBleedOnHpDamageEffect : BaseRelicEffect
{
    public int debuffAmount { get; init; } = 1;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.OnDealtHpDamageToTarget += OnPlayerDealtHpDamage;
    }

    public override void Cleanup() => player?.OnDealtHpDamageToTarget -= OnPlayerDealtHpDamage;

    private void OnPlayerDealtHpDamage(Entity target, int damage)
    {
        if (target is Enemy { IsDead: false } && target.StatusMgr.AddBuff(eDebuffType.Bleeding, debuffAmount, player) is not null) PlayRelicIconEffect();
    }
}
