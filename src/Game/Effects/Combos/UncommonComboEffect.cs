namespace Game;

/// <summary>A run of uncommon wards shields.</summary>
public sealed class UncommonComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_UncommonCombo";

    protected override void Act(Entity user) => user.AddShield(value);
    protected override int StrengthFor(Entity user) => user.ComputeShield(value);
}
