/*
 * Takes the value, scaled by the use's share; a subclass can override Act to reckon the cost
 * differently.
 */
namespace Game;

/// <summary>Costs its user HP.</summary>
public class ConsumeEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_Consume_HP";

    protected override void Act(WardUse use) => use.User.SelfConsumeHP(use.ShareOf(value));
}
