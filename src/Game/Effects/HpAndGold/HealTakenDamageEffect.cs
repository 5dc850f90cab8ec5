namespace Game;

/// <summary>Gives back what its user lost in its own turn, HP and shield, and a little more.</summary>
public sealed class HealTakenDamageEffect : CountingEffect
{
    public override string? DeckDescKey => "Deck_HealTakenDamage";
    public override string description => Describe(value > 0 ? $"+{value}" : "");

    protected override int CountFor(WardUse use) => use.ShareOf(use.User.DamageTakenMyTurn) + value;
    protected override void Act(WardUse use, int heal) => use.User.Heal(use.User, heal);
}
