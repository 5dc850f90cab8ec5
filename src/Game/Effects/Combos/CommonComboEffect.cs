namespace Game;

/// <summary>A run of common wards heals.</summary>
public sealed class CommonComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_Heal";

    protected override void Act(WardUse use)
    {
        use.User.Heal(use.User, value);
        ShowGain(use);
    }
}
