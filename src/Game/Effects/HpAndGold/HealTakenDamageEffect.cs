namespace Game;

/// <summary>Gives back what its user lost in its own turn, HP and shield, and a little more.</summary>
public sealed class HealTakenDamageEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_HealTakenDamage";
    public override string description => Describe(value > 0 ? $"+{value}" : "");

    protected override void Act(WardUse use)
    {
        var heal = use.ShareOf(use.User.DamageTakenMyTurn) + value;
        if (heal == 0) return;
        use.User.Heal(use.User, heal);
        ShowGain(use);
    }
}
