namespace Game;

/// <summary>More shield for whoever has lost half of the HP.</summary>
public sealed class HealthThresholdShieldEffect : ShieldEffect
{
    public int increasedShieldValue { get; init; }

    public override string? DeckDescKey => "Deck_HealthThresholdShield";
    public override string description => Describe(value, increasedShieldValue);

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => ShieldFor(user) + AmplificationOf(scrollSO);
    public override int GetShieldAmount(Enemy enemy, ScrollSO? scrollSO) => ShieldFor(enemy);

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        user.PlayPositiveAnim();
        return base.Execute(user, scrollSO);
    }

    private int ShieldFor(Entity user) => 2 * user.CurrentHp <= user.MaxHp ? increasedShieldValue : value;
}
