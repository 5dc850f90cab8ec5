/*
 * Calls Heal on the user with that same user as first argument, the amount scaled by share.
 */
namespace Game;

/// <summary>Heals its user.</summary>
public sealed class HealEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_Heal";

    protected override void Act(WardUse use)
    {
        use.User.Heal(use.User, use.ShareOf(value));
        ShowGain(use);
    }
}
