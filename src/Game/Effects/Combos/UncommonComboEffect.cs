/*
 * Passes the plain value to AddShield, while the orb shows what ComputeShield makes of it for its
 * owner.
 */
namespace Game;

/// <summary>A run of uncommon wards shields.</summary>
public sealed class UncommonComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_Shield";

    protected override void Act(WardUse use)
    {
        use.User.AddShield(value);
        ShowGain(use);
    }

    protected override int StrengthFor(Entity user) => user.ComputeShield(value);
}
