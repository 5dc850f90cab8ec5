namespace Game;

/// <summary>A bar of HP. A paler fill behind it follows losses.</summary>
public sealed class HealthBar : Component
{
    public Image? mainFillImage { get; init; }
    public Image? delayedFillImage { get; init; }
    public Label? hpValueTxt { get; init; }

    public void Setup(int maxHp, int currentHp, bool neverDie, bool overMax) => throw new NotImplementedException();
    public void TakeDamage(float amount) => throw new NotImplementedException();
    public void Heal(float amount) => throw new NotImplementedException();
}
