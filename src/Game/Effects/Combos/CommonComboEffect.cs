namespace Game;

/// <summary>A run of common wards heals.</summary>
public sealed class CommonComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_CommonCombo";

    protected override void Act(Entity user) => user.Heal(user, value);
}
