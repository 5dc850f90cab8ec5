/*
 * Keeps its own copy of a combatant's HP and draws it as two fills and a label. Setup comes first:
 * until then the maximum is 0 and Share gives 0 instead of dividing by it. TakeDamage and Heal
 * change the copy and draw it anew. After a loss the paler fill glides to the new share, while
 * Setup and Heal move both fills at once.
 */
namespace Game;

/// <summary>A bar of HP. A paler fill behind it follows losses.</summary>
public sealed class HealthBar : Component
{
    private float maxHealth, currentHealth;
    private bool isNeverDie, isOverMax;
    private Tween? delayedFillTween;

    public required Image mainFillImage { get; init; }
    public required Image delayedFillImage { get; init; }
    public required Label hpValueTxt { get; init; }

    private float Share => maxHealth > 0 ? currentHealth / maxHealth : 0;

    /// <param name="neverDie">The bar can be filled again after it was empty.</param>
    /// <param name="overMax">Healing goes beyond the maximum.</param>
    public void Setup(int maxHp, int currentHp, bool neverDie, bool overMax)
    {
        (maxHealth, currentHealth, isNeverDie, isOverMax) = (maxHp, currentHp, neverDie, overMax);
        ShowNow();
    }

    public void TakeDamage(float amount)
    {
        currentHealth = Math.Max(0, currentHealth - amount);
        ShowValue();
        // The glide of an earlier loss must end first, or two tweens would pull at the same fill.
        delayedFillTween?.Kill();
        delayedFillTween = delayedFillImage.FillTo(Share, 0.3f);
    }

    public void Heal(float amount)
    {
        if (!isNeverDie && currentHealth <= 0) return;
        currentHealth += amount;
        // At 90 of 100, healing 20 gives 100, or 110 with isOverMax, where Share becomes 1.1.
        if (!isOverMax) currentHealth = Math.Clamp(currentHealth, 0, maxHealth);
        ShowNow();
    }

    private void ShowValue()
    {
        mainFillImage.Fill = Share;
        hpValueTxt.Text = $"{currentHealth}/{maxHealth}";
    }

    private void ShowNow()
    {
        ShowValue();
        delayedFillTween?.Kill();
        delayedFillImage.Fill = Share;
    }
}
