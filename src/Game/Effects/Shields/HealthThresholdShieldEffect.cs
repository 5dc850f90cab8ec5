namespace Game;

/// <summary>More shield for whoever has lost half of the HP.</summary>
public sealed class HealthThresholdShieldEffect : ShieldEffect
{
    public int increasedShieldValue { get; init; }

    public override string? DeckDescKey => "Deck_HealthThresholdShield";
    public override string description => Describe(value, increasedShieldValue);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
}
