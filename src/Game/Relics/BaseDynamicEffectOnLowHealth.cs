/*
 * Switches an effect on and off as the player's HP cross a threshold. Join and both HP events run
 * the same check, which acts only when the state changes, so ApplyEffect and RemoveEffect
 * alternate.
 */
namespace Game;

/// <summary>Works while the player's HP are low.</summary>
public abstract class BaseDynamicEffectOnLowHealth : BaseRelicEffect
{
    private bool isEffectActive;

    /// <summary>The share of the HP at which the effect begins; 1 means with the first point that is missing.</summary>
    public float healthThreshold { get; init; } = 0.5f;

    public abstract void ApplyEffect();
    public abstract void RemoveEffect();

    protected override void Join(Player player)
    {
        player.OnDamagedHP += OnPlayerHealthChanged;
        player.OnHeal += OnPlayerHealthChanged;
        CheckHealthAndApplyEffect();
    }

    protected override void Leave(Player player)
    {
        player.OnDamagedHP -= OnPlayerHealthChanged;
        player.OnHeal -= OnPlayerHealthChanged;
        // Takes back only an effect that is on; the cleared flag lets the next Join apply it anew.
        if (isEffectActive) RemoveEffect();
        isEffectActive = false;
    }

    private void OnPlayerHealthChanged(object changed) => CheckHealthAndApplyEffect();

    private void CheckHealthAndApplyEffect()
    {
        if (player!.IsDead) return;
        // Full HP are not low even with a threshold of 1. With 0.5 and 80 MaxHp, 40 is low and 41
        // is not.
        var isLow = player.CurrentHp < player.MaxHp && (float)player.CurrentHp / player.MaxHp <= healthThreshold;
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
