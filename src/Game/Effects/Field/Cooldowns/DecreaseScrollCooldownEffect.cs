namespace Game;

/// <summary>Changes the cooldown of the first waiting wards, for whoever uses it by the same.</summary>
public sealed class DecreaseScrollCooldownEffect : WaitingCooldownEffect
{
    public int reduceAmount { get; init; }

    public override string? DeckDescKey => "Deck_Decrease_Cooldown_Action";
    public override string description => Describe(targetCount, reduceAmount);

    protected override int TurnsFor(WardUse use) => reduceAmount;
}
