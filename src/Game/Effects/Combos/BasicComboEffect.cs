/*
 * Hands the strike to a fresh AttackEffect that carries the value of the run.
 */
namespace Game;

/// <summary>A run of basic wards strikes.</summary>
public sealed class BasicComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_Attack";

    public override Steps Execute(WardUse use)
    {
        // The base Execute is not called here, so the orb has to be taken off OnStatusChanged
        // separately.
        StopFollowing();
        return new AttackEffect { value = value }.Execute(use);
    }

    protected override int StrengthFor(Entity user) => user.ComputeAttackDamage(null, value);
}
