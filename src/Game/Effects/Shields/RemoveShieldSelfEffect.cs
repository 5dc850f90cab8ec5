namespace Game;

/// <summary>Costs its user all shield.</summary>
public sealed class RemoveShieldSelfEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_RemoveAllShield";

    protected override void Act(WardUse use) => use.User.BreakShield();
}
