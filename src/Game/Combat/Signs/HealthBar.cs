namespace Game;

/// <summary>A bar of HP. A paler fill behind it follows losses.</summary>
public sealed class HealthBar : Component
{
    private const float FillTime = 0.7f;

    private float maxHealth, currentHealth;
    private bool isNeverDie, isOverMax, isHurt;
    private Tween? delayedFillTween;

    /// <summary>The share of the HP that shows already.</summary>
    private float filled = 1;

    public required Image mainFillImage { get; init; }
    public required Image delayedFillImage { get; init; }
    public required Label hpValueTxt { get; init; }

    private float Shown => MathF.Round(filled * currentHealth);
    private float Share => maxHealth > 0 ? Shown / maxHealth : 0;

    /// <param name="letters">The size of the numbers.</param>
    /// <param name="margin">How much of each end they leave free.</param>
    public static HealthBar Make(string name, UIRect place, float letters, float margin = 0)
    {
        var (fill, loss) = (new Image("hud-bar"), new Image("hud-bar") { Look = new() { Flash = TextStyles.PaleGold } });
        var value = new Label { Style = TextStyles.Badge with { Size = letters }, Wraps = false };
        var bar = new HealthBar { mainFillImage = fill, delayedFillImage = loss, hpValueTxt = value };
        _ = new SceneObject(name)
        {
            Rect = place,
            Components = [bar, new Legible()],
            Children =
            [
                new("Empty") { Rect = UIRect.Fill(), Components = [new Image("hud-bar-empty")] },
                new("Loss") { Rect = UIRect.Fill(), Components = [loss] },
                new("Fill") { Rect = UIRect.Fill(), Components = [fill] },
                new("Numbers") { Rect = UIRect.Fill(margin, 0, margin, 0), Components = [value] },
            ],
        };
        return bar;
    }

    /// <param name="neverDie">The bar can be filled again after it was empty.</param>
    /// <param name="overMax">Healing goes beyond the maximum.</param>
    public void Setup(int maxHp, int currentHp, bool neverDie, bool overMax)
    {
        (maxHealth, currentHealth, isNeverDie, isOverMax) = (maxHp, currentHp, neverDie, overMax);
        ShowNow();
    }

    /// <summary>Shown at the end of the frame, however many hits there were.</summary>
    public void TakeDamage(float amount)
    {
        currentHealth = Math.Max(0, currentHealth - amount);
        isHurt = true;
    }

    public void Heal(float amount)
    {
        if (!isNeverDie && currentHealth <= 0) return;
        currentHealth += amount;
        if (!isOverMax) currentHealth = Math.Clamp(currentHealth, 0, maxHealth);
        ShowNow();
    }

    /// <summary>Counts up from nothing. Hits may come meanwhile.</summary>
    public void FillUp(int hp)
    {
        currentHealth = hp;
        TweenKinds.Number(this, FillTime, () => 0, Show, 1).Ease(Ease.OutCubic);

        void Show(float share)
        {
            filled = share;
            ShowNow();
        }
    }

    protected override void OnLateUpdate()
    {
        if (!isHurt) return;
        ShowValue();
        delayedFillTween = delayedFillImage.FillTo(Share, 0.3f);
    }

    private void ShowValue()
    {
        isHurt = false;
        delayedFillTween?.Kill();
        mainFillImage.Fill = Share;
        hpValueTxt.Text = $"{Shown}/{maxHealth}";
    }

    private void ShowNow()
    {
        ShowValue();
        delayedFillImage.Fill = Share;
    }
}
