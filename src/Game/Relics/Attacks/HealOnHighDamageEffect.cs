namespace Game;

/// <summary>A great blow heals the player.</summary>
public sealed class HealOnHighDamageEffect : BaseRelicEffect
{
    /// <summary>The HP that one attack has to cost its target.</summary>
    public int damageThreshold { get; init; }
    public int healAmount { get; init; }

    protected override void Join(Player player) => player.OnHpAttackHandler += OnPlayerDealtHpDamage;

    protected override void Leave(Player player) => player.OnHpAttackHandler -= OnPlayerDealtHpDamage;

    private void OnPlayerDealtHpDamage(int damage)
    {
        if (damage < damageThreshold) return;
        player!.Heal(player, healAmount);
        PlayRelicIconEffect();
    }
}
