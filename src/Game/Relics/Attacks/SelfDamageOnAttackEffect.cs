namespace Game;

/// <summary>The player pays with HP for every attack that costs its target some.</summary>
public sealed class SelfDamageOnAttackEffect : BaseRelicEffect
{
    public int selfDamageAmount { get; init; }

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.OnHpAttackHandler += OnPlayerDealtHpDamage;
    }

    public override void Cleanup() => player?.OnHpAttackHandler -= OnPlayerDealtHpDamage;

    private void OnPlayerDealtHpDamage(int damage)
    {
        if (player!.IsDead) return;
        player.SelfConsumeHP(selfDamageAmount);
        PlayRelicIconEffect();
    }
}
