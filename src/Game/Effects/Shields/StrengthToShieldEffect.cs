/*
 * Multiplies value by the user's power, so value 3 with 4 power makes 12 before ShareOf.
 */
namespace Game;

/// <summary>Shield for every point of power.</summary>
public sealed class StrengthToShieldEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_StrengthToShield";

    protected override void Act(WardUse use)
    {
        use.User.AddShield(use.ShareOf(value * use.User.PowerPoint));
        ShowGain(use);
    }
}
