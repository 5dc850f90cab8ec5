namespace Game;

/// <summary>A great blow heals the player.</summary>
public sealed class HealOnHighDamageEffect : BaseRelicEffect
{
    /// <summary>The HP that one attack has to cost its target.</summary>
    public int damageThreshold { get; init; }
    public int healAmount { get; init; }

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        this.player?.OnHpAttackHandler += OnPlayerDealtHpDamage;
    }

    public override void Cleanup() => player?.OnHpAttackHandler -= OnPlayerDealtHpDamage;

    private void OnPlayerDealtHpDamage(int damage)
    {
        if (damage < damageThreshold) return;
        player!.Heal(player, healAmount);
        PlayRelicIconEffect();
    }
}
