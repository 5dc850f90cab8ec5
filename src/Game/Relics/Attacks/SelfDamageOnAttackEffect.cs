namespace Game;

/// <summary>The player pays with HP for every attack that costs its target some.</summary>
public sealed class SelfDamageOnAttackEffect : BaseRelicEffect
{
    public int selfDamageAmount { get; init; }

    protected override void Join(Player player) => player.OnHpAttackHandler += OnPlayerDealtHpDamage;

    protected override void Leave(Player player) => player.OnHpAttackHandler -= OnPlayerDealtHpDamage;

    private void OnPlayerDealtHpDamage(int damage)
    {
        if (!player!.CanAct) return;
        player.SelfConsumeHP(selfDamageAmount);
        PlayRelicIconEffect();
    }
}
