namespace Game;

/// <summary>Works while the player's HP are low.</summary>
public abstract class BaseDynamicEffectOnLowHealth : BaseRelicEffect
{
    private bool isEffectActive;

    /// <summary>The share of the HP at which the effect begins.</summary>
    public float healthThreshold { get; init; } = 0.5f;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        Cleanup();
        base.Setup(player, sprite, visualUtil);
        if (this.player is not { } owner) return;
        owner.OnDamagedHP += OnPlayerHealthChanged;
        owner.OnHeal += OnPlayerHealthChanged;
        CheckHealthAndApplyEffect();
    }

    public override void Cleanup()
    {
        player?.OnDamagedHP -= OnPlayerHealthChanged;
        player?.OnHeal -= OnPlayerHealthChanged;
        if (isEffectActive) RemoveEffect();
        isEffectActive = false;
    }

    public abstract void ApplyEffect();
    public abstract void RemoveEffect();

    private void OnPlayerHealthChanged(object changed) => CheckHealthAndApplyEffect();

    private void CheckHealthAndApplyEffect()
    {
        if (player!.IsDead) return;
        var isLow = (float)player.CurrentHp / player.MaxHp <= healthThreshold;
        if (isLow == isEffectActive) return;
        isEffectActive = isLow;
        if (isLow)
        {
            ApplyEffect();
            PlayRelicIconEffect();
        }
        else
        {
            RemoveEffect();
        }
    }
}
